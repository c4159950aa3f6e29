import { postFbEvent } from '@/analytics/destinations/facebook';
import { leanplumTrackEvent } from '@/analytics/sendEvent';
import { type EventCall, send, sender } from './sender';

export const view_popup = sender('VIEW_POPUP', 'FB_MOBILE_CONTENT_VIEW');
export const click_popup_button = sender('CLICK_POPUP_BUTTON');
export const close_popup = sender('CLOSE_POPUP');

export const click_button = sender('CLICK_BUTTON');
export const click_card = sender('CLICK_CARD');
export const click_option = sender('CLICK_OPTION');
export const select_checkbox = sender('SELECT_CHECKBOX');
export const deselect_checkbox = sender('DESELECT_CHECKBOX');
export const select_category = sender('SELECT_CATEGORY');
export const select_filter = sender('SELECT_FILTER');

export const showErrorPrompt = sender('SHOW_ERROR_PROMPT');
export const view_section = sender('VIEW_SECTION');

export const loadSection = ({ section_name = '', current_screen_name = '' }: Record<string, unknown> = {}) =>
  send('LOAD_SECTION', { section_name, current_screen_name });

/** Sends an event. Its name is `parameters.eventName`. */
export const genericEvent = ({
  parameters = {},
}: {
  parameters?: { eventName?: string; [name: string]: unknown };
} = {}) => leanplumTrackEvent({ eventName: parameters.eventName, parameters });

export const log_event = ({ eventName, parameters = {} }: EventCall & { eventName: string }) => {
  leanplumTrackEvent({ eventName, parameters });
  postFbEvent(eventName, parameters);
};
