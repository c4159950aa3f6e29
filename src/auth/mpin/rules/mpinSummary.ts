import { MPIN_SETUP_STATUS } from '@/contract/mpin';

export interface MpinStatus {
  status?: string;
  /** MPIN set-up is offered to this store. */
  showMpinSetup?: boolean;
  /** Until then the answer holds, in the time of the device. */
  nextCallTime?: string;
  message?: string;
}

export interface MpinSummary {
  /** The store has an MPIN. */
  status: boolean;
  isMpinEnabled: boolean;
  isResetRequestPending?: true;
}

export const mpinSummary = ({ status, showMpinSetup = false }: MpinStatus): MpinSummary => ({
  status: status !== MPIN_SETUP_STATUS.FOR_NOMINATION,
  isMpinEnabled: showMpinSetup && status !== MPIN_SETUP_STATUS.DISABLED,
  ...(status === MPIN_SETUP_STATUS.RESET_REQUEST_PENDING && { isResetRequestPending: true }),
});
