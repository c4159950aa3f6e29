import { SignUpModal } from '@/auth/signUp/components/SignUpModal';
import { popUpNames } from '@/contract/names/analyticsNames';
import { appStrings } from '@/core/appStrings';

interface OrderingComingSoonProps {
  screenName: string;
  onClose: () => void;
  /** Opens a part of the app that the store can already use. */
  leadOn: () => void;
  /** True if the store can't use the current part of the app. Closing the message then also calls `leadOn`. */
  mustLeave?: boolean;
}

/** Tells a store that it can't order stock yet. */
export const OrderingComingSoon = ({ screenName, onClose, leadOn, mustLeave = false }: OrderingComingSoonProps) => (
  <SignUpModal
    isVisible
    setVisibility={onClose}
    title={appStrings.ESERVE_UNSERVICEABLE_TITLE}
    subtitle={appStrings.ESERVE_UNSERVICEABLE_SUBTITLE}
    eserveUnserviceable
    showRightArrowIcon
    showHotline
    onCustomCloseModal={mustLeave ? leadOn : undefined}
    onCustomNavigation={leadOn}
    eventPopupName={popUpNames.OrderingComingSoon}
    screenName={screenName}
  />
);
