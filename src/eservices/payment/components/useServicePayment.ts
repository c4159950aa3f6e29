import { useCallback, useEffect, useRef } from 'react';
import { paymentDetailsSlice, setSelectedMerchantData } from '@/checkout/state/paymentDetailsSlice';
import type { PaymentInProgress } from '@/contract/records/payment';
import { navigate } from '@/core/navigation';
import type { Screens } from '@/core/routes';
import { useFocusCheck, useScreenFocusEffect } from '@/core/screenFocus';
import { dispatch, read } from '@/core/store';
import { toNumber } from '@/core/values/numbers';
import type {
  ServiceBody,
  ServicePaymentOutcome,
  ServicePayments,
} from '@/eservices/requests/payments/servicePayments';
import { getPaidService } from '@/eservices/rules/paidService';
import { usePayment } from '@/services/payments/usePayment';

type Result = Screens['TransactionStatusScreen'];

/** Nothing of the purchase stays open below, where a press or two would pay it again. */
const openResult = (params: Result) => {
  navigate('App');
  navigate('LoadStack', { screen: 'TransactionStatusScreen', params });
};

/** Pays for a service once, and opens its result as soon as the screen is in front. */
export const useServicePayment = (service: ServicePayments, eServiceType: string) => {
  const isInFront = useFocusCheck();
  const isGone = useRef(false);
  const waiting = useRef<Result>(undefined);
  useEffect(
    () => () => {
      isGone.current = true;
    },
    [],
  );
  useScreenFocusEffect(
    useCallback(() => {
      if (waiting.current) openResult(waiting.current);
    }, []),
  );

  const onEnd = (outcome: ServicePaymentOutcome) => {
    if (isGone.current) return service.endElsewhere(outcome);
    const purchase = read(paymentDetailsSlice.selectors.selectedMerchantData);
    const { reference } = outcome.payment;
    // A reference that was refused would be refused again.
    const isUsed = outcome.reason && outcome.reason !== 'notSent';
    dispatch(setSelectedMerchantData({ selectedMerchantData: { reference: isUsed ? undefined : reference } }));
    const result: Result = {
      eServiceType,
      statusInfo: service.end(outcome),
      requestObject: purchase.requestObject,
      paymentMode: purchase.selectedPayment?.mode,
      orderId: reference,
      totalAmount: purchase.amountInfo?.totalAmount,
    };
    if (isInFront()) openResult(result);
    else waiting.current = result;
  };
  const { pay } = usePayment(service.kind, { onPaid: onEnd, onNotPaid: onEnd, onNotKnown: onEnd });

  return (purchase: PaymentInProgress, body: ServiceBody) =>
    pay({
      payee: service.payeeOf(body),
      amount: toNumber(body.amount),
      reference: purchase.reference,
      details: getPaidService(purchase),
      request: (reference) => service.request(body, reference),
    });
};
