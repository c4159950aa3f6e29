import { changePurchase, currentPurchase } from '@/checkout/state/paymentDetailsSlice';
import { BILLER_TYPE_BRIVO } from '@/contract/eServices';
import type { LedraBillRecord } from '@/contract/records/credit';
import type { Payee, PaymentInProgress } from '@/contract/records/payment';
import { eServiceTypes } from '@/contract/settings';
import { isBrivoBillerType } from '@/core/eServices/serviceTests';
import { billPurchase } from '@/credit/bills/rules/billPurchase';
import { loadOutstandingBills } from '@/credit/requests/outstandingBills';
import { transactionIds } from '@/credit/rules/transactionIds';
import { getCommsOptions } from '@/eservices/bills/requests/billRequests';
import { billSums, confirmedBill, ownSmsFee } from '@/eservices/bills/rules/billSums';
import { costOf } from '@/eservices/bills/rules/receiptOptions';
import { loadProductsOf } from '@/eservices/load/requests/loadProductsOf';
import { confirmedFields, priceOf } from '@/eservices/load/rules/chosenProduct';
import { askFee } from '@/eservices/remittance/requests/remittanceFee';
import { confirmedRemittance, feeQuestion } from '@/eservices/remittance/rules/fee';
import type { Remittance } from '@/eservices/remittance/rules/groups';
import { listBillers } from '@/eservices/requests/serviceLists';
import { isSMS, isVoucherBiller, readForm } from '@/eservices/rules/billForm';
import { withCoupon } from '@/goods/rules/deals/coupons/couponEffects';
import { answered } from '@/services/requests/requestFailure';

/**
 * Updates the purchase to the current price. Returns nothing if the product is no longer sold. The service then refuses
 * the payment.
 */
type Reprice = (purchase: PaymentInProgress) => PaymentInProgress | undefined;

const productPrice = async ({ eService = '', selectedMerchant = {}, id }: PaymentInProgress): Promise<Reprice> => {
  const product = (await loadProductsOf(eService, selectedMerchant)).find(({ code }) => code === id);
  return (purchase) => {
    const repriced = product && { ...purchase, amount: priceOf(product) };
    return repriced && { ...repriced, ...confirmedFields(repriced) };
  };
};

const billFees = async ({ selectedMerchant: { id, biller_type } = {}, category }: PaymentInProgress) => {
  const isSupplier = isBrivoBillerType(biller_type);
  const sendsItself = isSupplier || isVoucherBiller(category);
  const [billers, receipts] = await Promise.all([
    listBillers(isSupplier ? BILLER_TYPE_BRIVO : undefined),
    sendsItself ? [] : getCommsOptions(),
  ]);
  const biller = answered(billers).find((one) => one.id === id);
  const costNow = (channel: string) => {
    if (sendsItself) return isSMS(channel) ? ownSmsFee(biller ?? {}) : 0;
    const option = receipts.find(({ comms_type }) => comms_type === channel);
    return option ? costOf(option) : 0;
  };
  const reprice: Reprice = (purchase) => {
    if (!biller) return undefined;
    const { pass_on_cost, pass_on_cost_type } = biller;
    const payee: Payee = { ...purchase.selectedMerchant, pass_on_cost, pass_on_cost_type };
    const sent = (payee.comms_options ?? []).map((one) => ({ ...one, cost: String(costNow(one.comms_type)) }));
    const sums = billSums(payee, readForm(payee.form_fields), ownSmsFee({ comms_options: sent }));
    const { promoInfo = {}, ...bill } = confirmedBill({ ...purchase, selectedMerchant: payee }, sums, sent);
    return { ...bill, ...withCoupon(bill, promoInfo) };
  };
  return reprice;
};

const remittanceFees = async ({ selectedMerchant }: PaymentInProgress): Promise<Reprice> => {
  const remittance = selectedMerchant as Remittance;
  const question = feeQuestion(remittance);
  const fee = question && (await askFee(question, remittance.partner));
  return (purchase) => fee && confirmedRemittance(remittance, fee, purchase);
};

const creditBillSum = async ({ selectedMerchant }: PaymentInProgress): Promise<Reprice> => {
  const { billId, transactionIds: known = [] } = selectedMerchant ?? {};
  // The current bills of all credit lines have the same id, so compare their purchases.
  const isSame = ({ id, credit_transaction_ids }: LedraBillRecord) =>
    String(id) === String(billId) &&
    (!known.length || transactionIds(credit_transaction_ids).some((one) => known.map(String).includes(String(one))));
  const bill = (await loadOutstandingBills())?.find(isSame);
  return (purchase) => {
    if (!bill) return undefined;
    const { amount, amountInfo, selectedMerchant: payee } = billPurchase(bill);
    const selectedMerchant = { ...purchase.selectedMerchant, transactionIds: payee?.transactionIds };
    return { ...purchase, amount, amountInfo, selectedMerchant };
  };
};

/**
 * Functions that load the current price, by service. The other services cost exactly the amount that the owner typed.
 */
const prices: Readonly<Record<string, ((purchase: PaymentInProgress) => Promise<Reprice>) | undefined>> = {
  [eServiceTypes.DB_TELCO]: productPrice,
  [eServiceTypes.DB_DIGITAL]: productPrice,
  [eServiceTypes.DB_BILLERS]: billFees,
  [eServiceTypes.DB_FINANCE]: remittanceFees,
  [eServiceTypes.DB_LEDRA]: creditBillSum,
};

/**
 * These services calculate the sum themselves. They accept a payment even if the owner has seen an old price. So
 * the app loads the price again when the owner presses "pay".
 */
const ownSums: readonly string[] = [eServiceTypes.DB_DIGITAL, eServiceTypes.DB_FINANCE];

export const isPricedByService = ({ eService = '' }: PaymentInProgress) => ownSums.includes(eService);

export const hasSalePrice = ({ eService = '' }: PaymentInProgress) => prices[eService] !== undefined;

const whatIsSold = ({ eService, id, selectedMerchant: payee = {} }: PaymentInProgress) => [
  eService,
  id,
  payee.id,
  payee.billId,
  payee.form_fields,
  payee.inputData,
];

/** Asks for the current price of the sale in progress, and updates the purchase. */
export const askSalePrice = async () => {
  const asked = currentPurchase();
  const reprice = await prices[asked.eService ?? '']?.(asked);
  const purchase = currentPurchase();
  // Do nothing if another sale has begun meanwhile.
  const known = whatIsSold(asked);
  if (whatIsSold(purchase).some((part, place) => part !== known[place])) return;
  const repriced = reprice?.(purchase);
  if (repriced) changePurchase(repriced);
};
