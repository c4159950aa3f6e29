/**
 * Whether the owner has to enter the MPIN. "asking" means that the service hasn't answered yet. "unknown" means that it
 * can't be reached. "held" means that the owner has to enter the MPIN. "proved" means that the owner may go on.
 */
export type MpinCheck = 'asking' | 'unknown' | 'held' | 'proved';

/** The facts that decide whether the owner sees the app, or a gate such as the MPIN screen. */
export interface Known {
  /** A payment is in progress, or the owner is about to see its result. */
  isPaying: boolean;
  /** This build is too old for the services. */
  mustUpdate: boolean;
  /** The services have blocked this phone. */
  isBlocked: boolean;
  /** The session is still being restored. */
  isLoading: boolean;
  /** The phone has no data of an account. */
  isSignout: boolean;
  /** The sign-in has ended. The account's data stays on the phone until its owner signs in again. */
  isTokenExpired: boolean;
  mpin: MpinCheck;
  /** The owner is new, so the app shows its introduction first. */
  showEducationalScreens: boolean;
  /** An agent has signed the owner in. The owner still has to see the introduction. */
  isTovraAccountQRLoginES: boolean;
  /** An agent has signed the owner in. The owner still has to answer the security questions. */
  isTovraAccountQRLoginSQ: boolean;
}

/**
 * Decides what the owner sees: the open app, or a gate. A gate is shown in place of the app, for example to ask for the
 * MPIN. The first condition that is true decides.
 */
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
