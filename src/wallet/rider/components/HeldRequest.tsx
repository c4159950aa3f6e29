import { useState } from 'react';
import type { PendingTopUp } from '@/contract/records/topUp';
import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import { toMonthDay } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { walletTestIds } from '@/wallet/testIds';
import { StatusModal } from '@/wallet/topUp/components/StatusModal';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

interface HeldRequestProps {
  request: PendingTopUp;
  onChange: () => void;
  onCancel: () => void;
  onClose: () => void;
}

const ids = walletTestIds.SHIPPER_TOPUP;
const { RECENT_TOPUP, CANCEL_TOPUP } = UNPLANNED_TOPUP.MODAL_ERROR_MESSAGES;

/** A request for a rider who hasn't come yet. The owner can change or cancel it here. */
export const HeldRequest = ({ request, onChange, onCancel, onClose }: HeldRequestProps) => {
  const [isCancelling, setCancelling] = useState(false);
  if (isCancelling) {
    return (
      <StatusModal
        title={CANCEL_TOPUP.title}
        message={CANCEL_TOPUP.subtitle}
        primaryButtonText={texts.YES_CANCEL}
        handlePrimaryButton={onCancel}
        secondaryButtonText={texts.KEEP_IT}
        handleSecondaryButton={onClose}
        handleCloseButton={onClose}
        testID={ids.SHOW_CANCEL_TOPUP_MODAL}
      />
    );
  }
  return (
    <StatusModal
      showCloseButton
      handleCloseButton={onClose}
      iconName={illustrationNames.INTERACT_SHIPPER}
      title={RECENT_TOPUP.title
        .replace('{date}', toMonthDay(request.requested_delivery_date))
        .replace('{amount}', getFormattedPesos(request.amount))}
      message={RECENT_TOPUP.subtitle}
      primaryButtonText={texts.CHANGE_AMOUNT}
      handlePrimaryButton={onChange}
      secondaryButtonText={texts.CANCEL_REQUEST}
      handleSecondaryButton={() => setCancelling(true)}
      testID={ids.SHOW_RECENT_TOPUP_MODAL}
    />
  );
};
