import { storageKeys } from '@/contract/names/storageKeys';
import type { PaymentInProgress, SelectedPayment } from '@/contract/records/payment';
import { OutboundQrTypes, QRTypes } from '@/contract/scanner';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { computeTOCRebates } from '@/goods/rules/deals/computeTOCRebates';
import { isDiscountVoucher } from '@/goods/rules/deals/kinds';
import { getProfile } from '@/profile/rules/profile';
import { isCashLoanPayment, isPaymentTypeUsingLedra } from './payment/paymentTests';
import { getMerchantPaymentProfileID } from './payment/selectedPayment';

const stored = (key: string) => String(keyValueStore.get(key) ?? '');

/** The promotion of the way to pay, as the service needs it: a list with one promotion or none. */
const couponsOf = ({ merchantPaymentProfile }: SelectedPayment, amount?: number) => {
  const promo = merchantPaymentProfile?.paymentPromoOption;
  if (!promo?.adapter_coupon_code) return [];
  const worth = computeTOCRebates({ voucherAppliedStatus: 2, amount, promo });
  return [
    {
      amount: isDiscountVoucher(promo) ? worth.totalDiscountFromPromo : worth.totalRebateFromPromo,
      type: promo.promo_type,
      code: promo.adapter_coupon_code,
    },
  ];
};

/**
 * Identifies a payment to a supplier, so that the app notices if the owner sends the same payment twice. A QR code with
 * a fixed sum is for a single bill, which can be paid only once.
 */
export const supplierPayee = ({ selectedMerchant = {} }: PaymentInProgress, amount: number) => {
  const { id, name, qrString, qr_type } = selectedMerchant;
  const isSingle = qr_type === OutboundQrTypes.DYNAMIC;
  return { payee: [id ?? name, amount, isSingle ? qrString : ''].join(' '), isSingle };
};

/** The request for paying a supplier, or for sending a cash loan. */
export const supplierPaymentBody = (purchase: PaymentInProgress, payment_id: string) => {
  const { serviceType, selectedMerchant: payee = {}, amountInfo = {}, selectedPayment = {} } = purchase;
  const { mode = '', type } = selectedPayment;
  const isLoan = isCashLoanPayment(serviceType);
  return {
    payment_id,
    entity_id: payee.id,
    payment_type: (isPaymentTypeUsingLedra(type) ? envConfig.LEDRA_PAYMENT_OPTION : mode).toUpperCase(),
    amount: isLoan ? amountInfo.modeValue : amountInfo.totalAmount,
    store_id: stored(storageKeys.FMCG_STORE_ID),
    account_id: stored(storageKeys.FMCG_ACCOUNT_ID),
    credit_service_option_id: purchase.selectedCreditOption?.credit_service_option_id,
    credit_service_key: payee.credit_service_key,
    merchant_payment_profile_id: getMerchantPaymentProfileID({ selectedMerchantData: purchase }),
    coupons: couponsOf(selectedPayment, amountInfo.totalAmount),
    ...(payee.qrType === QRTypes.LEDRA_OUTBOUND && {
      raw_string: payee.qrString,
      qr_type: payee.qr_type ?? OutboundQrTypes.STATIC,
      warehouse_id: getProfile().fmcg_profile.config?.warehouse_id,
    }),
    ...(isLoan && { remarks: { supplierName: payee.name } }),
  };
};
