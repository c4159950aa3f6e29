import type { Numeric } from '@/contract/records/values';
import type { Mission } from '@/rewards/rules/missions';

/** What a result invites its owner to do next. */
export interface NudgeData {
  header: string;
  subHeader: string;
  showInsufficientWallet: boolean;
  showProgressBar: boolean;
  buttonText: string;
}

interface Ended {
  status?: string;
  isFromRiskAuth?: boolean;
}

interface AfterPayment extends Ended {
  /** Whole coins. */
  tokara: number;
  mission?: Partial<Mission>;
  recentlyCompletedMission?: Partial<Mission>;
  header: string;
}

export const getEservNudgeData = ({ header }: AfterPayment): NudgeData => ({
  header,
  subHeader: '',
  showInsufficientWallet: false,
  showProgressBar: false,
  buttonText: '',
});

/** What the payment has earned, in words; empty when that is nothing. */
export const getEservNudgesHeader = (_earned: Ended & { discount?: Numeric; rebate?: Numeric }): string => '';

/** The place for which the maker's own nudge is asked. */
export const getNextActionNudgeLocation = (
  _eServiceType: string | undefined,
  _status: string,
  _isProcessed?: boolean,
): string | undefined => undefined;
