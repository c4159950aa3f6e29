import { MissionRewardTypes } from '@/contract/missions';
import { iconNames } from '@/contract/names/iconNames';
import { RebateType } from '@/contract/promotions';
import { MissionStatusLabels } from '@/core/appTexts/rewards';
import { createTexts } from '@/core/texts';
import { addTangoZulu, getTimeFromDate, toMonthDay } from '@/core/values/dates';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { isMissionCompleted, type Mission, sortMissionsByPriority } from './missions';
import { isRunning } from './missionTests';

const texts = createTexts({
  YAY_NAKUMPLETO_MO_NA_LAHAT: ['Yay! Nakumpleto mo na lahat!', 'Yay! You have completed them all!'],
  KUMPLETUHIN_BAGO_MAG: ['Kumpletuhin bago mag-', 'Complete them before '],
  VIEW_REWARDS: ['Tingnan ang rewards', 'View rewards'],
  GET_VOUCHER: ['May voucher', 'Get a voucher'],
  GET_CASHBACK: ['May cashback', 'Get cashback'],
  GET_FREEBIE: ['May freebie', 'Get a freebie'],
  GET: ['Kumuha ng', 'Get'],
  GOT_VOUCHER: ['Nakuha ang voucher', 'Got a voucher'],
  GOT_FREEBIE: ['Nakuha ang freebie', 'Got a freebie'],
  GOT: ['Nakuha ang', 'Got'],
});

export const CHECKLIST_MISSIONS_CARD = {
  COMPLETED_FOOTER: texts.YAY_NAKUMPLETO_MO_NA_LAHAT,
  INCOMPLETED_FOOTER: (date: string) => `${texts.KUMPLETUHIN_BAGO_MAG}${date}. `,
  VIEW_REWARDS: texts.VIEW_REWARDS,
};

/** BRIVO is the icon of a coin. */
export const BADGE_ICONS = { BRIVO: 'BRIVO', TOKARA_PLUS: 'TOKARA_PLUS', TAG: iconNames.TAG } as const;

/** The missions that are on the checklist now. Without a limit, it returns all of them. */
export const getCheckListMissions = ({ missions, limit = 0 }: { missions: readonly Mission[]; limit?: number }) =>
  sortMissionsByPriority(missions.filter((one) => one.isCheckListMission && isRunning(one))).slice(
    0,
    limit || undefined,
  );

export const getFooterText = ({ checkListMissions = [] }: { checkListMissions?: readonly Mission[] }) => {
  if (checkListMissions.every(({ status }) => isMissionCompleted(status)))
    return CHECKLIST_MISSIONS_CARD.COMPLETED_FOOTER;
  const due = checkListMissions.flatMap(({ dueDate }) => addTangoZulu(dueDate) || []);
  const [first] = due.sort((a, b) => getTimeFromDate(a) - getTimeFromDate(b));
  return first ? CHECKLIST_MISSIONS_CARD.INCOMPLETED_FOOTER(toMonthDay(first)) : '';
};

/** The value in pesos of the coins that the store gets for a mission. */
export const getRewardRebate = ({
  rebateType = '',
  rebatePercent = 0,
  rebateAbsolute = 0,
  targetPoints = 0,
}: Mission['rewardData'] & { targetPoints?: number }) => {
  if (!targetPoints) return 0;
  if (rebateType === RebateType.ABSOLUTE) return roundNumberToTwoDecimals(rebateAbsolute);
  return rebateType === RebateType.PERCENTAGE
    ? roundNumberToTwoDecimals((toNumber(rebatePercent) * targetPoints) / 100)
    : 0;
};

/** The badge on a mission's card, for a reward that the owner can get or already has. */
export const getCheckListCardProps = ({ mission }: { mission: Mission }) => {
  const { status, rewardType, rewardData, targetPoints, rewardImage = '' } = mission;
  const badge = (badgeText = '', rightIcon = '', image = '') => ({ badgeText, rightIcon, image });
  const isCompleted = isMissionCompleted(status);
  const amount = getRewardRebate({ ...rewardData, targetPoints });
  switch (rewardType) {
    case MissionRewardTypes.TEXT:
      return isCompleted ? badge() : badge('', '', rewardImage);
    case MissionRewardTypes.FMCG_PROMO:
      return isCompleted ? badge(texts.GOT_VOUCHER) : badge(texts.GET_VOUCHER, BADGE_ICONS.TAG);
    case MissionRewardTypes.PHYSICAL_ITEM:
      return badge(isCompleted ? texts.GOT_FREEBIE : texts.GET_FREEBIE);
    case MissionRewardTypes.REBATE:
      if (isCompleted) return badge(`${texts.GOT} ${amount}`, BADGE_ICONS.BRIVO);
      if (rewardData.rebateType === RebateType.ABSOLUTE) return badge(`${texts.GET} ${amount}`, BADGE_ICONS.BRIVO);
      return rewardData.rebateType === RebateType.PERCENTAGE ? badge(texts.GET_CASHBACK, BADGE_ICONS.BRIVO) : badge();
    default:
      return badge();
  }
};

interface IconColors {
  isFullyClaimed: boolean;
  iconPositiveColor: string;
  iconNegativeColor: string;
}

/** The icon and label of a mission that has ended. @public */
export const getMissionIconStylings = ({ isFullyClaimed, iconPositiveColor, iconNegativeColor }: IconColors) =>
  isFullyClaimed
    ? { iconColor: iconNegativeColor, iconName: iconNames.CIRCLE_INFO, label: MissionStatusLabels.FULLY_CLAIMED }
    : { iconColor: iconPositiveColor, iconName: iconNames.CIRCLE_CHECK, label: MissionStatusLabels.COMPLETED };
