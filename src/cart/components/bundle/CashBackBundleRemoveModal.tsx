import type { ReactNode } from 'react';
import { remove_from_cart } from '@/analytics/events/cart';
import { popUpNames } from '@/contract/names/analyticsNames';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';

interface CashBackBundleRemoveModalProps {
  showRemoveModal?: boolean;
  primaryText?: string;
  secondaryText?: ReactNode;
  confirmLabel?: string;
  cancelLabel?: string;
  onConfirm?: () => void;
  onCancel: () => void;
  currentScreenName?: string;
  /** The families of what is in the bundle. */
  mpId?: string;
  /** The family of the product with which it came. */
  discoveryItemID?: string;
}

/** Asks whether a bundle is to leave the cart, and says what goes with it. */
export const CashBackBundleRemoveModal = ({
  showRemoveModal = false,
  primaryText,
  secondaryText,
  confirmLabel = 'Confirm',
  cancelLabel = 'Cancel',
  onConfirm,
  onCancel,
  currentScreenName: current_screen_name = '',
  mpId = '',
  discoveryItemID = '',
}: CashBackBundleRemoveModalProps) => {
  useViewPopup(showRemoveModal, () => ({ current_screen_name, popupName: popUpNames.atcUptradeRemove, usecase: mpId }));
  const confirm = () => {
    remove_from_cart({ parameters: { current_screen_name, state: mpId, usecase: discoveryItemID } });
    onConfirm?.();
  };
  return (
    <Dialog
      isVisible={showRemoveModal}
      isDark
      onCloseModal={null}
      onRequestClose={onCancel}
      picture={<ZTIcons icon={illustrationNames.FAILED} />}
      title={primaryText}
      primary={{ label: confirmLabel, onPress: confirm, buttonTestID: 'bundle-remove-confirm' }}
      secondary={{ label: cancelLabel, onPress: onCancel }}
    >
      {secondaryText}
    </Dialog>
  );
};
