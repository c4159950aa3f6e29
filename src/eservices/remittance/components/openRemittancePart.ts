import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import type { Navigation } from '@/core/navigation';
import { type Remittance, screenOf } from '@/eservices/remittance/rules/groups';
import { keepRemittance } from '@/eservices/remittance/state/remittance';

const { TTI_START_REMITTANCE_SUB_GROUP, TTI_START_REMITTANCE_FORM_FIELDS } = storageKeys;

/** Opens the form for the current group. If the group consists of parts, the list of these parts opens first. */
export const openRemittancePart = (navigation: Navigation, remittance: Remittance) => {
  const screen = screenOf(remittance);
  const isList = screen === 'SubDetailsGrouping';
  setTTIStartTime({ key: isList ? TTI_START_REMITTANCE_SUB_GROUP : TTI_START_REMITTANCE_FORM_FIELDS });
  keepRemittance(remittance);
  navigation.navigate(screen);
};
