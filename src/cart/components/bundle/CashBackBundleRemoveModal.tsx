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
  /** The ids of the product families in the bundle, joined by commas. */
  mpId?: string;
  /** The family id of the product with which the bundle was offered. */
  discoveryItemID?: string;
}

/** Asks if the owner wants to remove a bundle. The texts can say what the owner would lose. */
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
