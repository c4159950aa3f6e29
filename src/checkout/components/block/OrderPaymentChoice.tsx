import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { select_cod_option, select_tokara_option } from '@/analytics/events/orders';
import { blockTexts as texts } from '@/checkout/blockTexts';
import { coinsLeftFor, creditLeftFor } from '@/checkout/rules/order/balancesLeft';
import { isPaymentTypeUsingLedra, isPaymentUsingTokara } from '@/checkout/rules/payment/paymentTests';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { PAYMENT_OPTIONS } from '@/contract/payments';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { SelectedPayment } from '@/contract/records/payment';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { type PayloadChange, resetSelectedPaymentOption } from '@/goods/rules/cart/payloads/checkoutPayloads';
import { useLoadedCoins } from '@/profile/requests/useLoadedCoins';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { NotEnoughTokaraModal } from '@/wallet/components/NotEnoughTokaraModal';
import { chosenPayment } from './chosenPayment';
import { OrderCredit } from './OrderCredit';
import { OrderPaymentsBottomSheet } from './OrderPaymentsBottomSheet';
import { OrderPaymentsSelectedBottomSheet } from './OrderPaymentsSelectedBottomSheet';
import { PaymentMethodDropDown } from './PaymentMethodDropDown';

interface OrderPaymentChoiceProps {
  payload: MerchantOrderPayload;
  /** The orders of all suppliers in the cart. */
  orderPayload: readonly MerchantOrderPayload[];
  onPayloadChanged: (change: PayloadChange) => void;
  screenName?: string;
}

/** Shows how a supplier's order is paid, and lets the owner choose another way. */
export const OrderPaymentChoice = ({
  payload,
  orderPayload,
  onPayloadChanged,
  screenName,
}: OrderPaymentChoiceProps) => {
  const { merchant_id, image } = payload;
  const { due, total } = orderFigures(payload);
  const balance = useLoadedCoins();
  const points = coinsLeftFor(merchant_id, orderPayload, balance);
  const optionsSheet = useRef<BottomSheet>(null);
  const amountSheet = useRef<BottomSheet>(null);
  const [isShort, setShort] = useState(false);
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  const offer = creditLeftFor(payload, orderPayload, creditServices);
  /**
   * `payment` is the kind of store credit that the owner picked last. `turn` changes with each pick, so that
   * `OrderCredit` starts again.
   */
  const [asked, setAsked] = useState<{ turn: number; payment?: SelectedPayment }>({ turn: 0 });

  const reported = {
    'Amount Due': due,
    'Bottom Sheet Name': 'Order Payments BottomSheet',
    current_screen_name: screenName,
  };
  const onPaymentOptionSelected = (payment: SelectedPayment) => {
    const { mode, type } = payment;
    if (isPaymentTypeUsingLedra(type)) return setAsked(({ turn }) => ({ turn: turn + 1, payment }));
    if (isPaymentUsingTokara(mode)) {
      if (points > 0) showBottomSheetByRef(amountSheet, 1000);
      else setShort(true);
      return;
    }
    select_cod_option({ parameters: { ...reported, 'Button Name': 'Use cash on delivery' } });
    onPayloadChanged(resetSelectedPaymentOption({ merchant_id }));
  };
  const changeSelectedPaymentOption = (amount: number) => {
    select_tokara_option({
      parameters: { ...reported, 'Amount Used': amount, 'Button Name': ButtonNames.CONFIRM_PAYMENT },
    });
    onPayloadChanged({
      ...resetSelectedPaymentOption({ merchant_id }),
      payment_option_id: PAYMENT_OPTIONS.TOKARA,
      points_to_use: amount,
    });
  };

  return (
    <>
      <PaymentMethodDropDown
        showLeftIcon
        leftIcon={iconNames.MONEY_BILL}
        title={texts.PAYMENT}
        paymentOption={chosenPayment(payload)}
        cartTotalAmount={total}
        rightIcon={iconNames.CHEVRON_DOWN}
        onPressDropDown={() => showBottomSheetByRef(optionsSheet)}
        testID={`payment-of-${merchant_id}`}
      />
      <OrderPaymentsBottomSheet
        sheetRef={optionsSheet}
        payload={payload}
        due={due}
        points={points}
        offer={offer}
        onPaymentOptionSelected={onPaymentOptionSelected}
      />
      <OrderPaymentsSelectedBottomSheet
        sheetRef={amountSheet}
        due={due}
        points={points}
        changeSelectedPaymentOption={changeSelectedPaymentOption}
        merchantImage={String(image ?? '')}
      />
      {asked.payment && offer && (
        <OrderCredit
          key={asked.turn}
          payload={payload}
          due={due}
          offer={offer}
          selected={asked.payment}
          reported={reported}
          onPayloadChanged={onPayloadChanged}
          onFailed={() => showBottomSheetByRef(optionsSheet, 1000)}
        />
      )}
      <NotEnoughTokaraModal screenName={screenName} showModal={isShort} handleClose={() => setShort(false)} />
    </>
  );
};
