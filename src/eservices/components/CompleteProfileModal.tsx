interface CompleteProfileModalProps {
  showProfileModal: boolean;
  setShowProfileModal: (isShown: boolean) => void;
  /** The use case that its events name. */
  category?: string;
  /** While the profile isn't complete. */
  onPressPrimary?: () => void;
  primaryCTALabel?: string;
  showCancelButton?: boolean;
  source?: string;
}

/** Asks the owner to complete the store's profile, which opens the services. */
export const CompleteProfileModal = (_props: CompleteProfileModalProps) => null;
