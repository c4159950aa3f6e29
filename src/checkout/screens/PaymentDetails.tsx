import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { select_credit_card_option } from '@/analytics/events/orders';
import { useViewComponentTTI } from '@/analytics/timing';
import { BankAccounts, type BankAccountsHandle } from '@/checkout/components/choice/BankAccounts';
import { CardFee } from '@/checkout/components/choice/CardFee';
import { DisplayDeliveryFee } from '@/checkout/components/choice/DisplayDeliveryFee';
import { PurchaseHead } from '@/checkout/components/choice/PurchaseHead';
import { useCreditChoice } from '@/checkout/components/choice/useCreditChoice';
import { usePayButton } from '@/checkout/components/choice/usePayButton';
import { usePaymentOptions } from '@/checkout/components/choice/usePaymentOptions';
import { PaymentSummary } from '@/checkout/components/details/PaymentSummary';
import { PaymentOptions } from '@/checkout/components/options/PaymentOptions';
import { PayButton } from '@/checkout/components/PayButton';
import { SelectAuthModal } from '@/checkout/components/payments/SelectAuthModal';
import { MissingSupplier } from '@/checkout/components/placing/MissingSupplier';
import { useCurrentOrder } from '@/checkout/components/placing/purchaseOrder';
import { useDelayedStep } from '@/checkout/components/useDelayedStep';
import { useLeaveWithoutPayee } from '@/checkout/components/useLeaveWithoutPayee';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { usePurchaseTerms } from '@/checkout/requests/purchaseTerms';
import { selectedPaymentOf, usableOptions } from '@/checkout/rules/payment/paymentOptions';
import {
  isEservPayment,
  isLedraBillPayment,
  isMerchantsPayment,
  isPaymentUsingBank,
  isPaymentUsingCOD,
  isPaymentUsingCreditCard,
  isPaymentUsingLedra,
  isPaymentUsingLedraInstallments,
  isPaymentUsingTokara,
  isQRPayment,
} from '@/checkout/rules/payment/paymentTests';
import { serviceTotal } from '@/checkout/rules/serviceSummary';
import { removePaymentOption, updateAmountInfo, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { useGetDeliveryFeeModifiers } from '@/checkout/state/useGetDeliveryFeeModifiers';
import { testIds } from '@/checkout/testIds';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { Payee, PaymentInProgress, SelectedPayment } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import { isBillers, isTelco, isWallets } from '@/core/eServices/serviceTests';
import type { ScreenProps } from '@/core/feature';
import { dispatch } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { getDisplayAmount, getFormattedPesos, roundNumberToTwoDecimals } from '@/core/values/money';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { RowsLoader } from '@/ui/loaders/RowsLoader';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { CouponStep } from '@/vouchers/components/coupons/CouponStep';
import { RefusedCoupon } from '@/vouchers/components/coupons/RefusedCoupon';
import { NotEnoughTokaraModal } from '@/wallet/components/NotEnoughTokaraModal';

const screenName = screenNames.PaymentActivity;

/**
 * The label of the pay button. For a service, the button pays at once. For other purchases, it opens the final check.
 */
const labelFor = ({ mode, title }: SelectedPayment, paidNow?: number) => {
  const hasMoreToSee = isPaymentUsingBank(mode) || isPaymentUsingLedraInstallments(mode);
  if (paidNow !== undefined && !hasMoreToSee) return texts.PAY_SUM(getFormattedPesos(paidNow));
  if (isPaymentUsingCOD(mode)) return texts.USE_CASH;
  if (isPaymentUsingCreditCard(mode)) return texts.ENTER_CARD;
  if (isPaymentUsingBank(mode)) return texts.CHOOSE_AN_ACCOUNT;
  if (isPaymentUsingLedra(mode) || isPaymentUsingLedraInstallments(mode)) return `${texts.USE} ${appStrings.LEDRA}`;
  return isPaymentUsingTokara(mode) ? `${texts.USE} ${appStrings.BRIVO_WALLET}` : title;
};

/** The screen where the owner chooses how to pay the current purchase. */
const PaymentDetails = ({ navigation, route: { params } }: ScreenProps<'PaymentDetails'>) => {
  const { selectedMerchantData: purchase } = usePaymentDetailsSelector();
  const { serviceType, eService, amountInfo, selectedMerchant } = purchase;
  const isOrder = isMerchantsPayment(serviceType);
  const order = useCurrentOrder();
  const figures = order && orderFigures(order.payload, { priorityFee: purchase.priorityFee });
  const totalAmount = (isOrder ? figures?.due : amountInfo?.totalAmount) ?? 0;
  const payee = order?.payload.name ?? selectedMerchant?.name ?? selectedMerchant?.merchant_name;
  const deliveryFeeData = figures && { label: getDisplayAmount(figures.fees), value: figures.fees };

  const { options, offer, status, reload } = usePaymentOptions(purchase, totalAmount);
  const [selectedId, setSelectedId] = useState<SelectedPayment['id']>();
  // A customer is waiting while the owner sells a service, so the first usable way to pay is already chosen.
  const [first] = isEservPayment(serviceType) ? usableOptions(options) : [];
  const selected = selectedPaymentOf(options, selectedId ?? first?.id);
  const { fromQuickLoad, showLimitationSheet } = params;
  const { pay, isPausing, service, isShort, onCloseShort } = usePayButton({
    navigation,
    totalAmount,
    deliveryFeeData,
    fromQuickLoad,
  });
  const { isPriorityDeliveryEnabled } = useGetDeliveryFeeModifiers({ ignoreAvailableDeliveryDates: true });
  const { pause } = useDelayedStep();
  // Services and bills for store credit are paid on this screen, so load their current sums here. For other purchases,
  // a later screen loads the sums.
  const isPaidHere = isEservPayment(serviceType) || isLedraBillPayment(serviceType);
  const asked = usePurchaseTerms(isPaidHere && { ...purchase, selectedPayment: selected });
  const payBy = (means: { account?: Payee; credit?: PaymentInProgress } = {}) =>
    selected && pay(selected, { terms: asked.terms, ...means });

  useLeaveWithoutPayee(navigation);
  useViewComponentTTI({
    predicate: status !== 'loading',
    isDoneTTI: useRef(false),
    screenName,
    startTimeToInteractionKey: storageKeys.TTI_START_PAYMENT_ACTIVITY,
    shouldRemoveTTIKey: true,
  });

  const onChangeSelected = ({ id, mode }: SelectedPayment) => {
    setSelectedId(id);
    if (!isPaymentUsingCreditCard(mode)) return;
    select_credit_card_option({
      parameters: { current_screen_name: screenName, amount_due: roundNumberToTwoDecimals(totalAmount) || '' },
    });
  };

  const onPressBack = () => {
    if (!isEmpty(amountInfo?.modeValue)) {
      dispatch(removePaymentOption());
      dispatch(updateAmountInfo({ totalAmount: 0 }));
    }
    const isAtOnce = [isBillers, isTelco, isWallets].some((is) => is(eService));
    pause(isAtOnce ? 0 : 300, navigation.goBack);
  };
  useBackHandler({ onPressBack });

  const banks = useRef<BankAccountsHandle>(null);
  const credit = useCreditChoice({
    purchase,
    offer,
    selected,
    amount: totalAmount,
    onPay: (chosen) => payBy({ credit: chosen }),
  });
  const onPayButtonPressed = () => {
    if (!selected) return;
    if (isPaymentUsingBank(selected.mode)) banks.current?.choose();
    else if (credit.isCredit) credit.ledraSelectPaymentDate();
    else payBy();
  };

  const { selectedCreditOption } = credit;
  const paidNow = isPaidHere
    ? serviceTotal({ ...purchase, selectedPayment: selected, selectedCreditOption })
    : undefined;

  // True if the pay button has to wait, because a promotion for the chosen way to pay may still be loading.
  const isWaiting = status === 'loading' && selected !== undefined && !isPaymentUsingCOD(selected.mode);

  const frame = { headerTitle: texts.HOW_WILL_YOU_PAY, screenName, onPressHeaderBack: onPressBack };
  if (isOrder && !order) {
    return (
      <OrderTemplate {...frame}>
        <MissingSupplier />
      </OrderTemplate>
    );
  }
  return (
    <OrderTemplate {...frame}>
      <PurchaseHead
        name={payee}
        image={order?.payload.image ?? selectedMerchant?.image ?? selectedMerchant?.logo ?? selectedMerchant?.image_url}
        amount={figures?.total ?? totalAmount}
      />
      <ScrollView style={styles.page} contentContainerStyle={styles.list}>
        <PaymentOptions
          options={options}
          selectedId={selected?.id}
          onChangeSelected={onChangeSelected}
          paymentAmount={totalAmount}
          displayMerchantName={order?.payload.name}
          payee={payee}
          isLate={status === 'loading'}
        >
          {selected && isPaymentUsingCreditCard(selected.mode) ? (
            <CardFee payment={selected} amount={totalAmount} />
          ) : (
            credit.dueDate
          )}
        </PaymentOptions>
        {status === 'loading' && <RowsLoader count={1} height={64} />}
        {status === 'failed' && <LoadFailed isSmall text={texts.OTHER_WAYS_NOT_LOADED} onTryAgain={reload} />}
        {!isOrder && !isQRPayment(serviceType) && (
          <View style={styles.summary}>
            <PaymentSummary
              title={appStrings.PAYMENT_SUMMARY}
              selectedPayment={selected}
              selectedCreditOption={credit.selectedCreditOption}
            />
            {(isBillers(eService) || isWallets(eService)) && !showLimitationSheet && <CouponStep />}
          </View>
        )}
      </ScrollView>
      <ScreenFoot>
        {deliveryFeeData && (
          <DisplayDeliveryFee
            deliveryFeeData={deliveryFeeData}
            // Call the fee a "priority fee" only if no other delivery fee is added to it.
            isPriorityDeliveryEnabled={isPriorityDeliveryEnabled && !order?.payload.deliveryFee}
          />
        )}
        <PayButton
          asked={asked}
          label={selected ? labelFor(selected, paidNow) : texts.CHOOSE_A_WAY}
          onPay={onPayButtonPressed}
          isDisabled={!selected}
          isLoading={isWaiting || isPausing || credit.isLoading || service.loading}
          buttonTestID={testIds.PAYMENT_DETAILS_SCREEN.PAY}
        />
      </ScreenFoot>
      {isLedraBillPayment(serviceType) && (
        <BankAccounts
          ref={banks}
          selectedPayment={selected}
          amount={totalAmount}
          onPay={(account) => payBy({ account })}
        />
      )}
      {credit.isCredit && credit.sheet}
      {showLimitationSheet && <RefusedCoupon />}
      {service.showSelectAuthModal && <SelectAuthModal isVisible onPress={service.onPressSelectAuthModal} />}
      <NotEnoughTokaraModal screenName={screenName} showModal={isShort} handleClose={onCloseShort} />
    </OrderTemplate>
  );
};

export default PaymentDetails;

const styles = {
  page: { flex: 1 },
  list: { gap: 8, paddingTop: 4, paddingBottom: 14, paddingHorizontal: 14 },
  summary: { marginTop: 8 },
} as const;
