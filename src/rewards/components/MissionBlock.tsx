import type { Mission } from '@/rewards/rules/missions';

interface MissionBlockProps {
  /** Where it is shown: a `VoucherSource`. */
  source: string;
  /** As `getBlockMission` gives it. */
  mission?: Partial<Mission>;
  /** The link that it opens. */
  redirect_to?: string;
  /** It leads to the store's top items. */
  showRightArrow?: boolean;
  merchantId?: string;
  screenName: string;
}

/** A mission under a title, or a way to the store's top items. */
export const MissionBlock = (_props: MissionBlockProps) => null;
