import { getFormattedPesos, numberWithCommas, roundNumberToTwoDecimals } from '@/core/values/money';

/** A goal that the back end sets for the store. Dates are UTC times without their "Z". */
export interface Mission {
  id: string;
  name: string;
  slug: string;
  details?: string;
  description?: string;
  dueDate: string;
  createdAt: string;
  status: string;
  image?: string;
  redirect?: string;
  forTierUp: 0 | 1;
  metric?: string;
  earnedPoints: number;
  targetPoints: number;
  rewardName: string;
  rewardDescription?: string;
  rewardImage?: string;
  value?: string;
  /** JSON text of the list of prizes. */
  rewardOptions: string;
  startDate: string;
  /** JSON text with more data, such as the settings of a prize wheel. */
  meta: string;
  classification: string;
  userLimit: number;
  isFullyClaimed: boolean;
  rewardType?: string;
  rewardData: { rebateType?: string; rebatePercent?: number; rebateAbsolute?: number };
  priority?: number;
  isCheckListMission: boolean;
  checkListMissionBanner: string;
  buttonLabel: string;
}

export const isMissionCompleted = (status: string) => status === 'COMPLETED';

const rankOf = ({ priority }: Mission) => priority ?? Number.MAX_SAFE_INTEGER;

/**
 * Sorts by priority. Priority 1 comes first, and missions without a priority come last. With the same priority, the
 * older mission comes first.
 */
export const sortMissionsByPriority = (missions: readonly Mission[]): Mission[] =>
  [...missions].sort((a, b) => rankOf(a) - rankOf(b) || (a.createdAt ?? '').localeCompare(b.createdAt ?? ''));

/** In percent. */
export const missionProgress = ({ earnedPoints, targetPoints }: Pick<Mission, 'earnedPoints' | 'targetPoints'>) =>
  earnedPoints < targetPoints ? (earnedPoints / targetPoints) * 100 : 100;

/** The earned or needed points of a mission as text, such as "1,250". */
export const pointsText = (points: number) => numberWithCommas(roundNumberToTwoDecimals(points));

/**
 * What the mission still needs. For a metric that ends with "_COUNT", this is a number. For all others, it is an amount
 * in pesos.
 */
export const missingText = ({ metric = '', earnedPoints, targetPoints }: Mission) => {
  const missing = Math.max(0, targetPoints - earnedPoints);
  return metric.endsWith('_COUNT') ? String(missing) : getFormattedPesos(missing);
};
