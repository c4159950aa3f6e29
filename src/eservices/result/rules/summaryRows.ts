import { getCashLoanStatusTexts } from '@/checkout/rules/cashLoan';
import type { SummaryRow } from '@/contract/records/eServicePayment';
import type { PaymentInProgress } from '@/contract/records/payment';
import { eServiceTypes } from '@/contract/settings';
import { isGamingOrSubscription, isRewardRebateType } from '@/core/eServices/serviceTests';
import type { Screens } from '@/core/routes';
import { getLedraStatusTexts } from '@/credit/rules/billPayments';
import { shownNumber } from '@/eservices/rules/customerNumber';
import { isPaidOrOpen } from '@/eservices/rules/outcomes';
import {
  getBillsStatusTexts,
  getDigitalStatusTexts,
  getTelcoStatusTexts,
  getWalletStatusTexts,
} from '@/eservices/rules/summaries';
import type { ByService } from '@/eservices/state/eServicesDataSlice';

type Result = Screens['TransactionStatusScreen'];

const { DB_TELCO, DB_WALLETS, DB_BILLERS, DB_DIGITAL, DB_LEDRA, DB_QR_MERCHANTS } = eServiceTypes;

/** The rows about a payment, by service. */
const summaries: ByService<(result: Result, purchase: PaymentInProgress) => readonly SummaryRow[]> = {
  [DB_TELCO]: ({ statusInfo, totalAmount, paymentMode }, { sku, inputNumber, selectedMerchant, promoInfo }) =>
    getTelcoStatusTexts({
      sku,
      totalAmount,
      paymentMode,
      customer: shownNumber(selectedMerchant, inputNumber),
      isOther: isGamingOrSubscription(selectedMerchant?.category),
      promoRebate:
        isPaidOrOpen(statusInfo?.status) && isRewardRebateType(promoInfo?.reward_type) ? promoInfo?.discount : 0,
    }),
  [DB_WALLETS]: ({ statusInfo = {}, paymentMode }, { name, provider = name }) =>
    getWalletStatusTexts({ statusInfo, provider, paymentMode }),
  [DB_BILLERS]: (
    { statusInfo, totalAmount, paymentMode, processingFee },
    { selectedMerchant: biller, name, category },
  ) =>
    getBillsStatusTexts({
      totalAmount,
      paymentMode,
      processingFee,
      category,
      // The numbers and email addresses that got a receipt. If nothing was paid, no receipt was sent.
      comms_options: isPaidOrOpen(statusInfo?.status) ? biller?.comms_options : [],
      provider: biller?.name ?? name,
    }),
  [DB_DIGITAL]: ({ statusInfo, totalAmount, paymentMode }, { name, sku }) =>
    getDigitalStatusTexts({
      product: [name, sku].filter(Boolean).join(' '),
      code: statusInfo?.code,
      totalAmount,
      paymentMode,
    }),
  [DB_LEDRA]: ({ statusInfo = {} }) => getLedraStatusTexts(statusInfo),
  [DB_QR_MERCHANTS]: ({ statusInfo: sent = {}, totalAmount, paymentMode }) =>
    getCashLoanStatusTexts({
      mode: paymentMode,
      amount: totalAmount,
      bankName: sent.name,
      referenceNumber: sent.reference_number,
      accountNumber: sent.account_number,
      processedOn: sent.created_at,
    }),
};

export const summaryRows = (result: Result, purchase: PaymentInProgress) =>
  (summaries[result.eServiceType ?? '']?.(result, purchase) ?? []).filter(({ message }) => message);
