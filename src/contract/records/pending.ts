export type ProductRecord = { id: string; [field: string]: unknown };
export type MerchantRecord = { id: string; name?: string; code?: string; [field: string]: unknown };
export type CartProductEntry = {
  quantity: number;
  amount: number;
  productInfo: ProductRecord;
  merchant_id: string;
  addedAt: string;
  cart_item_birth: string;
  fromCashbackBundle: boolean;
  isDiscoveryItem?: boolean;
};
export type OrderRecord = { id: string; [field: string]: unknown };
export type VoucherRecord = { id: string; [field: string]: unknown };
export type PromotionRecord = { id: string; [field: string]: unknown };
export type MarketingToolRecord = { id?: string; [field: string]: unknown };
