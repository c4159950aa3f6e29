import { SPIN_TRIGGERS } from '@/contract/missions';
import { MissionSortTypes, VoucherSource } from '@/contract/promotions';
import { isDateBetween } from '@/core/values/dates';
import { parseJSONObjectString } from '@/core/values/json';
import { isMissionCompleted, type Mission } from '@/rewards/rules/missions';
import { isComingSoon, isEMissionFullyClaimed, isSpinTheWheel } from '@/rewards/rules/missionTests';
import type { MissionEntry } from './entries';

const { COMING_SOON_INDEX, ACTIVE_INDEX, COMPLETED_INDEX, FULLY_CLAIMED_INDEX } = MissionSortTypes;

/**
 * Some prize wheels can be turned only after an order. Such a wheel is shown if the store has ordered while the wheel
 * is valid, or if it was already turned.
 */
const isShown = ({ metric, meta, status, startDate, dueDate }: Mission, lastOrderDate?: string | number | null) => {
  const { spin_popup_trigger } = parseJSONObjectString<{ spin_popup_trigger: string }>(meta);
  if (!isSpinTheWheel(metric) || spin_popup_trigger !== SPIN_TRIGGERS.PLACE_ORDER) return true;
  if (isMissionCompleted(status)) return true;
  return Boolean(lastOrderDate) && isDateBetween(lastOrderDate, startDate, dueDate);
};

/** Groups the missions by their status. `MissionSortTypes` sets the order of the groups. */
export const getMissionsGroupedByStatus = (
  missions: readonly Mission[] = [],
  source = '',
  lastOrderDate?: string | number | null,
): MissionEntry[][] => {
  const groups: MissionEntry[][] = [[], [], [], []];
  const placeOf = ({ isFullyClaimed, status, startDate }: Mission) => {
    if (isEMissionFullyClaimed(isFullyClaimed)) return FULLY_CLAIMED_INDEX;
    if (isMissionCompleted(status)) return COMPLETED_INDEX;
    return source === VoucherSource.ALL && isComingSoon(startDate) ? COMING_SOON_INDEX : ACTIVE_INDEX;
  };
  for (const mission of missions) {
    if (isShown(mission, lastOrderDate)) groups[placeOf(mission)]?.push({ ...mission, isMission: true });
  }
  return groups;
};
