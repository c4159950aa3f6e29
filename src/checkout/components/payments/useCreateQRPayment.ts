import { useRef, useState } from 'react';
import { termsAtPress } from '@/checkout/requests/purchaseTerms';
import {
  type SupplierPaymentOutcome,
  supplierPaymentEnded,
  supplierPaymentService,
} from '@/checkout/requests/supplierPayments';
import { isCashLoanPayment } from '@/checkout/rules/payment/paymentTests';
import { supplierFigures } from '@/checkout/rules/supplierFigures';
import { supplierPayee, supplierPaymentBody } from '@/checkout/rules/supplierPaymentBody';
import { clearPurchase, currentPurchase, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { PaymentInProgress } from '@/contract/records/payment';
import { eServiceTypes } from '@/contract/settings';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import type { Screens } from '@/core/routes';
import { dispatch } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import { tellResult } from '@/services/payments/unreadResults';
import { usePayment } from '@/services/payments/usePayment';
import type { Terms } from '@/services/payments/useTerms';
import { isRiskChosen } from './SelectAuthModal';

interface Agreed {
  amount: number;
  terms: Terms;
}

/** The payment's reference, and the id that the owner reads. The service may know only an id of its own. */
const idsOf = ({ reference, serviceId = reference }: SupplierPaymentOutcome['payment']) => ({
  reference,
  paymentReferenceId: serviceId,
});

/**
 * The note for the owner if nobody can tell whether the payment has reached the service. Otherwise, the service is still
 * at work, and the owner must not pay again in another way.
 */
const doubtOf = ({ answer, isProved, payment, text }: SupplierPaymentOutcome) =>
  answer || isProved || payment.serviceId ? undefined : text;

/** Closes the purchase screens, so that the owner can't pay twice. Then it opens the screen with the result. */
const openResult = <N extends 'PaymentSuccess' | 'PaymentProcessing'>(screen: N, params: Screens[N]) => {
  navigate('App');
  navigate('PaymentDetailsStack', { screen, params });
};

const openCashLoan = (status: string, outcome: SupplierPaymentOutcome) => {
  const { answer, payment, isEarlier } = outcome;
  const paymentMode = currentPurchase().selectedPayment?.mode;
  clearPurchase();
  navigate('App');
  navigate('PaymentDetailsStack', {
    screen: 'TransactionStatusScreen',
    params: {
      eServiceType: eServiceTypes.DB_QR_MERCHANTS,
      // Set `status` last, so that it replaces the `status` in the service's answer.
      statusInfo: {
        ...answer?.data,
        name: answer?.data?.bank?.display_name,
        status,
        message: doubtOf(outcome),
        client_id: payment.reference,
        isEarlier,
      },
      paymentMode,
      totalAmount: payment.amount,
    },
  });
};

/** If the service says `success`, its message is about the request, not about the payment. */
const reasonIn = ({ data, success, message }: NonNullable<SupplierPaymentOutcome['answer']>) =>
  data?.error_message || (success ? undefined : message);

const fail = (outcome: SupplierPaymentOutcome) => {
  const { text, answer, reason, payment } = outcome;
  // Nothing was sent, so the owner stays on the screen and can press the button again.
  if (reason === 'notSent') return tellResult(outcome, text);
  navigate('PaymentDetailsStack', {
    screen: 'PaymentError',
    params: {
      errorMessage: answer ? reasonIn(answer) : text,
      reference: payment.reference,
    },
  });
};

/** Completes the current purchase: a cash loan, or a payment to a supplier. Then it opens the next screen. */
export const useCreateQRPayment = () => {
  const { kind, baseURL } = supplierPaymentService(currentPurchase());
  const sent = useRef<PaymentInProgress>({});
  /** Makes the paid purchase the current one again. The end may come after a screen has said that it isn't known. */
  const resume = () => void dispatch(startPurchase(sent.current));
  const isLoan = () => isCashLoanPayment(currentPurchase().serviceType);
  const { pay, isPaying } = usePayment(kind, {
    onPaid: (outcome) => {
      resume();
      supplierPaymentEnded();
      if (isLoan()) return openCashLoan(TRANSACTION_STATUS.SUCCESSFUL, outcome);
      const { payment, answer, isEarlier } = outcome;
      openResult('PaymentSuccess', {
        receiptUrl: answer?.data?.receipt_url,
        screenName: 'TransactionReceiptScreen',
        ...idsOf(payment),
        receiptNumber: answer?.data?.reference_number,
        // If this is an earlier payment, its total and its way to pay can differ from the current purchase.
        total: payment.details?.total,
        payment: payment.details?.payment,
        isEarlier,
      });
    },
    onNotPaid: (outcome) => {
      resume();
      if (outcome.reason !== 'notSent') supplierPaymentEnded();
      fail(outcome);
    },
    onNotKnown: (outcome) => {
      supplierPaymentEnded();
      if (isLoan()) return openCashLoan(TRANSACTION_STATUS.PROCESSING, outcome);
      const { payment, isEarlier } = outcome;
      openResult('PaymentProcessing', { ...idsOf(payment), isEarlier, doubt: doubtOf(outcome) });
    },
  });

  const send = ({ amount, terms }: Agreed, transaction_status?: string) => {
    const purchase = currentPurchase();
    sent.current = purchase;
    const { name, merchant_name } = purchase.selectedMerchant ?? {};
    const { type, mode, title } = purchase.selectedPayment ?? {};
    pay({
      terms,
      isSumCurrent: async () => Boolean(await termsAtPress(terms, purchase)),
      ...supplierPayee(purchase, amount),
      amount,
      details: {
        name: merchant_name || name || '',
        total: supplierFigures(purchase).total,
        payment: { type, mode, title },
      },
      request: (reference) => ({
        baseURL,
        path: restPaths.SCAN_QR.CREATE_PAYMENT,
        data: { ...supplierPaymentBody(purchase, reference), transaction_status },
      }),
    });
  };

  /** Set while a tester is choosing the result of the risk check. */
  const [asked, setAsked] = useState<Agreed>();
  const { pending, waitFor } = usePending();
  return {
    isLoading: isPaying || pending !== '',
    handleQRPayment: (agreed: Agreed) =>
      waitFor('payment', async (isAwaited) => {
        if (!(await termsAtPress(agreed.terms)) || !isAwaited()) return;
        if (isRiskChosen) setAsked(agreed);
        else send(agreed);
      }),
    showSelectAuthModal: asked !== undefined,
    onPressSelectAuthModal: (decision?: string) => {
      setAsked(undefined);
      if (!decision || !asked) return;
      keyValueStore.set(storageKeys.auth, decision);
      send(asked, decision);
    },
  };
};
