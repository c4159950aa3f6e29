import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { VoucherRecord } from '@/contract/records/voucher';

// The ids and names of ways to pay, which the services know, too, are in '@/contract/payments'.

/** Fields of a supplier's share of a checkout, and of the deal in it. */
export const ORDER_PAYLOAD_FIELDS = {
  MERCHANT_ID: 'merchant_id',
  PRODUCTS: 'products',
  AMOUNT: 'amount',
  PAYMENT_OPTION_ID: 'payment_option_id',
  POINTS_TO_USE: 'points_to_use',
  CREDIT_SERVICE_OPTION_ID: 'credit_service_option_id',
  CREDITS_TO_USE: 'credits_to_use',
  IS_SELECTED: 'isSelected',
  REBATE: 'rebate',
  DELIVERY_FEE: 'deliveryFee',
  REG_REBATE: 'regRebate',
  PROMO_REBATE: 'promoRebate',
  DISCOUNT_AVAILED: 'discountAvailed',
  CRP_DISCOUNT: 'crpDiscount',
  CRP_REBATE: 'crpRebate',
  TOTAL_DISCOUNT_FROM_PROMO: 'totalDiscountFromPromo',
  TOTAL_REBATE_FROM_PROMO: 'totalRebateFromPromo',
  SELECTED_TOC_VOUCHER: 'selectedTOCVoucher',
} as const satisfies Record<string, keyof MerchantOrderPayload | keyof VoucherRecord | 'products'>;
