import type { LoadProduct } from '@/contract/records/eServiceProvider';
import type { PaymentInProgress } from '@/contract/records/payment';
import { checkAmountDue } from '@/core/eServices/calculateTotalAmount';
import { isDigital, isRewardDisocuntType } from '@/core/eServices/serviceTests';
import { toNumber } from '@/core/values/numbers';

export const nameOf = ({ display_name, name }: LoadProduct) => display_name || name || '';
export const priceOf = ({ face_value, amount }: LoadProduct) => toNumber(face_value ?? amount);

/** What the store gets back at best. Without a rebate for credit, none is promised. */
export const rebateOf = ({ rebates }: LoadProduct) => {
  const byCredit = rebates?.vlora?.rebate_value;
  return byCredit === undefined ? undefined : Math.max(toNumber(byCredit), toNumber(rebates?.pmora?.rebate_value));
};

/** What a purchase holds of its product. The promo of another product doesn't stay. */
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

/** What is due: a promo that brings coins back lowers nothing. */
export const dueOf = ({ amount, promoInfo }: PaymentInProgress) =>
  checkAmountDue(toNumber(amount) - (isRewardDisocuntType(promoInfo?.reward_type) ? toNumber(promoInfo?.discount) : 0));

/** With this the owner has agreed, and goes on to pay. */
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
