import { ESERV_MISSION_BLOCK_MISSIONS, MissionRewardTypes, SPIN_THE_WHEEL } from '@/contract/missions';
import { MISSION_TYPES } from '@/contract/promotions';
import { serviceNow } from '@/core/serviceClock';
import { addTangoZulu, getTimeFromDate, toMonthDay } from '@/core/values/dates';
import { parseJSONObjectString } from '@/core/values/json';
import { isMissionCompleted, type Mission, sortMissionsByPriority } from './missions';

/** Returns a mission's date in milliseconds. The service sends UTC times without their "Z", so this adds it. */
const moment = (date: string) => getTimeFromDate(addTangoZulu(date));

export const isDUriduMission = (classification: unknown) => classification === MISSION_TYPES.EServices;
export const isSpinTheWheel = (metric: unknown) => metric === SPIN_THE_WHEEL;
export const isRebateMission = (rewardType: unknown) => rewardType === MissionRewardTypes.REBATE;
/** True if other stores have already claimed all rewards of the mission. */
export const isEMissionFullyClaimed = (isFullyClaimed: unknown) => Boolean(isFullyClaimed);
export const isComingSoon = (startDate: string) => moment(startDate) > serviceNow();

/** True if the mission has begun and isn't over yet. */
export const isRunning = ({ startDate, dueDate }: Mission) =>
  !isComingSoon(startDate) && !(moment(dueDate) < serviceNow());

export type MissionState = 'claimed' | 'completed' | 'soon' | 'open';

export const missionState = ({ status, isFullyClaimed, startDate }: Mission): MissionState => {
  if (isEMissionFullyClaimed(isFullyClaimed)) return 'claimed';
  if (isMissionCompleted(status)) return 'completed';
  return isComingSoon(startDate) ? 'soon' : 'open';
};

/** The first and the last day of a mission, in words. */
export const missionDates = ({ startDate, dueDate }: Mission) => ({
  starts: toMonthDay(addTangoZulu(startDate)),
  ends: toMonthDay(addTangoZulu(dueDate)),
});

const isOpen = (mission: Mission) =>
  isRunning(mission) && !isMissionCompleted(mission.status) && !isEMissionFullyClaimed(mission.isFullyClaimed);

/** The settings of a prize wheel. */
export interface WheelMeta {
  /** The event after which the wheel opens: one of `SPIN_TRIGGERS`. */
  spin_popup_trigger: string;
  spin_popup_header: string;
  spin_popup_subheader: string;
  wheel_color_border: string;
}

export const wheelMetaOf = ({ meta }: Mission) => parseJSONObjectString<WheelMeta>(meta);

/** The prize wheels that can be spun now. */
export const getSpinTheWheelMissions = (missions: readonly Mission[] = []) =>
  missions.filter((mission) => isSpinTheWheel(mission.metric) && isOpen(mission));

/** The first prize wheel that opens after the event `trigger`. */
export const findWheel = (missions: readonly Mission[], trigger: string) =>
  getSpinTheWheelMissions(missions).find((mission) => wheelMetaOf(mission).spin_popup_trigger === trigger);

/** The mission that the home of the e-services shows, or an empty record. */
export const getBlockMission = ({
  missions = [],
  missionType,
}: {
  missions?: readonly Mission[];
  missionType: string;
}): Partial<Mission> => {
  const metrics: readonly unknown[] = missionType === MISSION_TYPES.EServices ? ESERV_MISSION_BLOCK_MISSIONS : [];
  return sortMissionsByPriority(missions).find((one) => metrics.includes(one.metric) && isOpen(one)) ?? {};
};
