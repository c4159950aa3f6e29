import { useState } from 'react';
import { iconNames } from '@/contract/names/iconNames';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import type { PayloadChange } from '@/goods/rules/cart/payloads/checkoutPayloads';
import { isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import { Separator } from '@/ui/components/Separator';
import { AvailablePromosBottomSheet } from '@/vouchers/components/sheets/AvailablePromosBottomSheet';
import { SupreDealsBottomSheet } from '@/vouchers/components/sheets/SupreDealsBottomSheet';
import { noDeal } from '@/vouchers/rules/lists/choice';
import { texts } from '@/vouchers/texts';
import { DropDownButton } from './DropDownButton';

interface OrderDealProps {
  payload: MerchantOrderPayload;
  onPayloadChanged: (change: PayloadChange) => void;
}

/**
 * Shows the deal of a supplier's order and lets the owner change it. If the order has no deal yet, it shows the
 * possible deals.
 */
export const OrderDeal = ({ payload, onPayloadChanged }: OrderDealProps) => {
  const { merchant_id, promotion_id, selectedTOCVoucher } = payload;
  const [isOpen, setOpen] = useState(false);
  const { deals } = orderFigures(payload);
  const hasChoice = selectedTOCVoucher !== undefined || promotion_id === noDeal;
  if (!hasChoice && !isZentaroFulFillment(payload)) return null;

  const write = () => {
    const worth = deals > 0 && getFormattedPesos(-deals);
    // On one line, a long code could part the minus from its sum.
    const chosen = [selectedTOCVoucher?.voucher_code, worth].filter(Boolean).join('\n');
    return chosen || (hasChoice ? texts.CHOOSE_A_DEAL : texts.AVAILABLE_PROMOS);
  };
  const close = () => setOpen(false);
  return (
    <>
      <Separator height={1} marginLeft={0} />
      <DropDownButton
        showLeftIcon
        title={appStrings.SUPER_DEALS}
        text={write()}
        rightIcon={hasChoice ? iconNames.CHEVRON_DOWN : iconNames.CHEVRON_RIGHT}
        onPressDropDown={() => setOpen(true)}
        testID={`deal-of-${merchant_id}`}
      />
      {isOpen && hasChoice && (
        <SupreDealsBottomSheet
          merchantId={merchant_id}
          chosen={promotion_id}
          onSelectVoucher={(id) => onPayloadChanged({ merchant_id, promotion_id: id })}
          onClosed={close}
        />
      )}
      {isOpen && !hasChoice && <AvailablePromosBottomSheet merchantId={merchant_id} onClosed={close} />}
    </>
  );
};
