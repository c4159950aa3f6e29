import { screenNames } from '@/contract/names/screenNames';
import { send, sender, triggerHook } from './sender';

type Fields = Readonly<Record<string, unknown>>;

export const view_gamified_missions = sender('VIEW_GAMIFIED_MISSIONS');
/** @public */
export const viewHeroMission = sender('VIEW_HERO_MISSION');
export const click_grow_mission = sender('CLICK_GROW_MISSION');

export const useClickMissionDetails = triggerHook(
  'runEventClickMissionDetails',
  ({ mission_id = '', isAccomplished = false, position = 0, current_screen_name }: Fields) =>
    send('CLICK_MISSION_DETAILS', { mission_id, isAccomplished, position, current_screen_name }),
);

export const useClickDoMission = triggerHook(
  'runEventClickDoMission',
  ({ mission_id = '', isAccomplished = false, progress = '', current_screen_name }: Fields) =>
    send('CLICK_DO_MISSION', {
      mission_id,
      isAccomplished,
      'level of completion': progress,
      current_screen_name,
    }),
);

export const viewMessage = sender('VIEW_MESSAGE');
export const readMessage = sender('READ_MESSAGE');
export const messageClick = sender('MESSAGE_CLICK');

export const click_activity_card = sender('CLICK_ACTIVITY_CARD');
export const click_activity_cta = sender('CLICK_ACTIVITY_CTA');

export const view_survey = sender('VIEW_SURVEY');
export const answer_survey = sender('ANSWER_SURVEY');

export const start_referral_process = () =>
  send('START_REFERRAL_PROCESS', { timestamp: Date.now(), current_screen_name: screenNames.AccountActivity });
export const start_share_channel = sender('START_SHARE_CHANNEL');
/** @public */
export const auto_redirect_user = sender('AUTO_REDIRECT_USER');
