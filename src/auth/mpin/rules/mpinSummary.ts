import { MPIN_SETUP_STATUS } from '@/contract/mpin';

export interface MpinStatus {
  status?: string;
  /** True if this store may set up an MPIN. */
  showMpinSetup?: boolean;
  /** After this time, the app asks the server for the status again. */
  nextCallTime?: string;
  message?: string;
}

export interface MpinSummary {
  /** True if the store has an MPIN. */
  status: boolean;
  isMpinEnabled: boolean;
  isResetRequestPending?: true;
}

export const mpinSummary = ({ status, showMpinSetup = false }: MpinStatus): MpinSummary => ({
  status: status !== MPIN_SETUP_STATUS.FOR_NOMINATION,
  isMpinEnabled: showMpinSetup && status !== MPIN_SETUP_STATUS.DISABLED,
  ...(status === MPIN_SETUP_STATUS.RESET_REQUEST_PENDING && { isResetRequestPending: true }),
});
