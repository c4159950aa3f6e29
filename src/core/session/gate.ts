/** Whether the service wants the MPIN on this phone; unknown when it can't be asked. */
export type MpinCheck = 'asking' | 'unknown' | 'held' | 'proved';

/** All that decides who gets in. */
export interface Known {
  /** A payment is out, or its owner is about to see how it has ended. */
  isPaying: boolean;
  /** This build is too old for the services. */
  mustUpdate: boolean;
  /** The services have blocked this phone. */
  isBlocked: boolean;
  /** The session is still being restored. */
  isLoading: boolean;
  /** The phone holds nothing of an account. */
  isSignout: boolean;
  /** The sign-in has ended, and the account's data wait for its owner. */
  isTokenExpired: boolean;
  mpin: MpinCheck;
  /** An owner is new, or an agent has signed them in: they are shown round first. */
  showEducationalScreens: boolean;
  isTovraAccountQRLoginES: boolean;
  /** An owner whom an agent has signed in owes the answers that will prove the account. */
  isTovraAccountQRLoginSQ: boolean;
}

/** The one place that decides what an owner has in front of them: the first line that holds. */
export const gateOf = (known: Known, isMpinAllowed = true) => {
  if (known.isPaying) return 'open';
  if (known.mustUpdate) return 'update';
  if (known.isBlocked) return 'blocked';
  if (known.isLoading) return 'starting';
  if (known.isSignout) return 'signedOut';
  if (known.isTokenExpired) return 'expired';
  if (isMpinAllowed && known.mpin !== 'proved') return known.mpin;
  if (known.isTovraAccountQRLoginES || known.showEducationalScreens) return 'introduction';
  if (known.isTovraAccountQRLoginSQ) return 'questions';
  return 'open';
};

export type Gate = ReturnType<typeof gateOf>;
