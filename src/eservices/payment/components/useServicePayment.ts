import { useEffect, useRef } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import { termsAtPress } from '@/checkout/requests/purchaseTerms';
import { serviceTotal } from '@/checkout/rules/serviceSummary';
import { startPurchase } from '@/checkout/state/paymentDetailsSlice';
import type { PaymentInProgress } from '@/contract/records/payment';
import { isLedra } from '@/core/eServices/serviceTests';
import { goBack } from '@/core/navigation';
import type { Screens } from '@/core/routes';
import { useTellInFront } from '@/core/screenFocus';
import { dispatch } from '@/core/state/store';
import { toNumber } from '@/core/values/numbers';
import { bankPageOf } from '@/eservices/payment/requests/creditBills';
import {
  isCouponRefused,
  type ServiceBody,
  type ServicePaymentOutcome,
  type ServicePayments,
  tellEnd,
} from '@/eservices/payment/requests/servicePayments';
import { draftOf } from '@/eservices/rules/draftOf';
import { getPaidService } from '@/eservices/rules/paidService';
import { isResultInFront } from '@/services/payments/unreadResults';
import { usePayment } from '@/services/payments/usePayment';
import type { Terms } from '@/services/payments/useTerms';
import { askToPayWithoutCoupon, openBankPage, openResult, withPurchase } from './endings';
import { reportEnd, reportSending } from './paymentReports';

interface Payment extends Pick<Screens['ProcessingScreen'], 'processingFee' | 'fromQuickLoad' | 'ttiTimeStart'> {
  eServiceType: string;
  service: ServicePayments;
  /** True if the owner has pressed "try again" on the first result. */
  isSecondTry: boolean;
  /** The purchase to pay. It stays the same, even if the owner begins another purchase before the payment ends. */
  purchase: PaymentInProgress;
  /** Shows the result. Without this function, the usual result screen opens. */
  onResult?: (result: Screens['TransactionStatusScreen']) => void;
}

/** Pays for a service once, and shows the result as soon as this screen is in front. */
export const useServicePayment = ({ service, isSecondTry, onResult = openResult, ...paid }: Payment) => {
  const { eServiceType, purchase, processingFee, fromQuickLoad, ttiTimeStart } = paid;
  const sold = { eServiceType, purchase, fromQuickLoad };
  const sum = { totalAmount: serviceTotal(purchase), processingFee, paymentMode: purchase.selectedPayment?.mode };
  const tellInFront = useTellInFront();
  const isGone = useRef(false);
  useEffect(
    () => () => {
      isGone.current = true;
    },
    [],
  );

  const onEnd = (outcome: ServicePaymentOutcome) => {
    const { reference, details } = outcome.payment;
    // After this screen has closed, the owner may still look at a result that says that the end isn't known.
    if (isGone.current && !isResultInFront(reference)) return service.tellWithoutScreen(outcome);
    // The result may be about an earlier payment. Then show how much the owner paid at that time, and by which method.
    const paidSum = details?.sum ?? sum;
    const statusInfo = withPurchase(service.end(outcome), eServiceType, purchase, paidSum.totalAmount);
    reportEnd(sold, statusInfo, ttiTimeStart);
    const tell = () => {
      // A payment that was sent but not paid has used up its reference, so the next attempt gets a new reference.
      const isUsed = outcome.reason && outcome.reason !== 'notSent';
      // Make this the current purchase again, because the owner may have begun another one.
      dispatch(startPurchase({ ...purchase, reference: isUsed ? undefined : reference }));
      const bankPage = isLedra(eServiceType) && bankPageOf(outcome.answer?.data);
      if (bankPage) return openBankPage(bankPage, statusInfo);
      if (isCouponRefused(outcome)) return askToPayWithoutCoupon(isSecondTry);
      onResult({
        eServiceType,
        statusInfo,
        ...paidSum,
        requestObject: purchase.requestObject,
        orderId: statusInfo.order_id ?? reference,
        uniqueIdentifier: statusInfo.uniqueIdentifier,
        ttiTimeStart: getCurrentTime(),
      });
    };
    if (isGone.current) tell();
    else tellInFront(tell, () => tellEnd(outcome));
  };
  const onDeclined = () => isGone.current || goBack();
  const { pay } = usePayment(service.kind, { onPaid: onEnd, onNotPaid: onEnd, onNotKnown: onEnd, onDeclined });

  return (terms: Terms, body: ServiceBody) => {
    const details = { ...getPaidService(purchase), sum };
    reportSending(sold);
    pay({
      terms,
      isSumCurrent: async () => Boolean(await termsAtPress(terms, purchase)),
      ...service.payeeOf(body),
      amount: toNumber(body.amount ?? purchase.amountInfo?.totalAmount),
      reference: purchase.reference,
      details,
      form: draftOf(purchase),
      request: (reference) => service.request(body, reference, details),
    });
  };
};
