import type { LoadProduct } from '@/contract/records/eServiceProvider';
import type { PaymentInProgress } from '@/contract/records/payment';
import { checkAmountDue } from '@/core/eServices/calculateTotalAmount';
import { isDigital, isRewardDisocuntType } from '@/core/eServices/serviceTests';
import { toNumber } from '@/core/values/numbers';

export const nameOf = ({ display_name, name }: LoadProduct) => display_name || name || '';
export const priceOf = ({ face_value, amount }: LoadProduct) => toNumber(face_value ?? amount);

/**
 * The higher of two rebates: for paying with coins (`pmora`), and for paying with store credit (`vlora`). Returns
 * nothing if there is no rebate for store credit.
 */
export const rebateOf = ({ rebates }: LoadProduct) => {
  const byCredit = rebates?.vlora?.rebate_value;
  return byCredit === undefined ? undefined : Math.max(toNumber(byCredit), toNumber(rebates?.pmora?.rebate_value));
};

/** The fields of a purchase that come from its product. The promo of an earlier product is removed. */
export const productFields = (product: LoadProduct, eServiceType: string): PaymentInProgress => ({
  id: product.code,
  sku: nameOf(product),
  amount: priceOf(product),
  skuDescription: product.description ?? '',
  promoInfo: {},
  ...(isDigital(eServiceType)
    ? { skuStatus: 1, planType: product.plan_type }
    : { skuStatus: toNumber(product.status), sku_id: product.id }),
});

/** The sum to pay. A discount lowers it, but a promo that gives coins back doesn't. */
export const dueOf = ({ amount, promoInfo }: PaymentInProgress) =>
  checkAmountDue(toNumber(amount) - (isRewardDisocuntType(promoInfo?.reward_type) ? toNumber(promoInfo?.discount) : 0));

/** The fields that are set once the owner has confirmed the sale. */
export const confirmedFields = (purchase: PaymentInProgress): PaymentInProgress => {
  const due = dueOf(purchase);
  return {
    amountInfo: {
      principalAmount: toNumber(purchase.amount),
      totalAmount: due,
      modeValue: due,
      tokaraMinimumAmount: 0,
    },
    billingStatus: purchase.skuStatus,
  };
};
