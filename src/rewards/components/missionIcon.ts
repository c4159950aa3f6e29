import { SPIN_THE_WHEEL } from '@/contract/missions';
import { iconNames } from '@/contract/names/iconNames';

const ofServices: Readonly<Record<string, string>> = {
  TELCO: iconNames.MOBILE,
  BILLS: 'receipt',
  WALLETS: 'download',
};

/** The icon for a mission's metric. If the metric isn't in `ofServices`, the mission is about buying goods. */
export const missionIcon = (metric = '') =>
  metric === SPIN_THE_WHEEL ? 'gift' : (ofServices[metric.split('_')[0] ?? ''] ?? iconNames.TRUCK);
