import { click_popup_button, close_popup, view_popup } from '@/analytics/events/popups';

type Parameters = Readonly<Record<string, unknown>>;

export const runViewPopUpEvent = (popup_name: string, current_screen_name: string, others: Parameters = {}) =>
  view_popup({ parameters: { current_screen_name, popup_name, ...others } });

export const runPopUpButtonClickEvent = (
  popup_name: string,
  popup_button_type: string,
  current_screen_name: string,
  others: Parameters = {},
) => click_popup_button({ parameters: { current_screen_name, popup_name, ...others, popup_button_type } });

export const runClosePopUpEvent = (popup_name: string, current_screen_name: string, others: Parameters = {}) =>
  close_popup({ parameters: { current_screen_name, popup_name, ...others } });
