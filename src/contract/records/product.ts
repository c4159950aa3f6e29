import type { Flag, JsonText, TextFlag } from './values';
import type { AppliedCrpPromo, PromotionData, VoucherRecord } from './voucher';

export interface BundleItem {
  id: string;
  display_name?: string;
  quantity?: number;
  price?: number;
  image?: string;
  meta?: JsonText | Record<string, unknown>;
  mother_product_id?: string;
  product_template_id?: string;
  merchant_id?: string;

  // From `meta`
  fmcg_category_id?: string;
  fmcg_brand_id?: string;
  fmcg_sub_category_id?: string;
}

/** The server's data about one product of one merchant. */
interface ProductFacts {
  __typename?: string;
  id: string;
  /** The id that the same product has at all merchants. */
  product_template_id?: string;
  /** The id of the product family, which includes all packs of the product. */
  mother_product_id?: string;
  merchant_id?: string;
  display_name?: string;
  brand_name?: string;
  trade_name?: string;
  variant_name?: string;
  size?: string;
  format?: string;
  description?: string;
  image?: string;
  brand_image?: string;
  sub_images?: string[];
  /** Pesos for one unit. */
  price?: number;
  min_qty?: number;
  /** If it is 0 or missing, the product can't be ordered. */
  max_qty?: number;
  points_rate?: number;
  is_low_stock?: boolean | Flag;
  is_sponsored?: boolean | Flag;
  sponsored_search_id?: string;
  sponsored_search_slug?: string;
  is_sold_by_multiple_sellers?: boolean | Flag;
  /** Ids of the categories that contain the product. */
  tags?: string[];
  meta?: JsonText | Record<string, unknown>;
  wholesale_items?: string[];
  bundleProducts?: BundleItem[];
  bundle_id?: string;
  bundleSKUIds?: string[];
  /** The ids of products that the app offers if this product is out of stock. The best one comes first. */
  substitutes?: string[];
  warehouse_product_id?: string;
  unit_measure?: string;
  volume?: string;
  inventory_status?: string;
  discount_type?: string;
  discount?: number | string;
}

type Switches = 'is_available' | 'is_disabled' | 'is_single' | 'is_new' | 'is_preloaded';

export interface ServerProduct extends ProductFacts, Partial<Record<Switches, boolean | Flag>> {
  /** The other packs of the same product. */
  wholesale?: ServerProduct[];
}

/** A product as lists, cards and the cart use it. */
export interface ProductRecord extends ProductFacts, Partial<Record<Switches, Flag>> {
  wholesale?: ProductRecord[];

  // From `meta`
  fmcg_category_id?: string;
  fmcg_brand_id?: string;
  fmcg_sub_category_id?: string;
  /** The id of the bundle, if this product stands for a bundle. */
  bundleId?: string;

  // From the promotions that apply to the product
  promoData?: PromotionData;
  isAdvertisement?: TextFlag;
  isDynamicRebate?: TextFlag;
  isHide?: TextFlag;
  IsAvailableFromHidePromo?: Flag;
  isDeleteFromHidePromo?: Flag;
  /** `discountFromSku`, `discountRate` and `discountFromCRP` are percentages of the price. */
  discountFromSku?: number;
  discountRate?: number;
  discountFromCRP?: number;
  potentialDiscountPromo?: PromotionData;
  highestTargetValue?: number;
  highestPotentialRebate?: number;
  rebateFromCRP?: number;
  appliedCrpPromos?: AppliedCrpPromo[];
  /** The price after the discount, in pesos. */
  modifiedPrice?: number;
  wholesaleItems?: ProductRecord[];

  // For all packs of the product together
  isTotalOutOfStock?: boolean;
  isAdvertisementWholeSale?: TextFlag;
  isDynamicRebateWholeSale?: TextFlag;
  isHideWholeSale?: TextFlag;
  isDeleteWholeSale?: TextFlag;
  isTotalDelete?: Flag | TextFlag;
  overallMaxTargetValue?: number;
  overallMaxPotentailRebate?: number;

  // Only in some lists
  potentialFlashSaleRebateValue?: number;
  soonerFlashSalePromoEndTime?: string;
  order_count?: number;
  order_count_total?: number;
  customListPriority?: number;
  wholeSaleItemId?: string;
  subCategory?: string;
  isPartOfCategoryCaptaincy?: boolean;
  itemType?: string;

  // Only in the cart
  quantity?: number;
  cart_item_birth?: string;
  fromCashbackBundle?: boolean;
  isDiscoveryItem?: boolean;
}

/**
 * A voucher for products, as an entry in a list. The entry shows `product`, and how much of the voucher's target this
 * product has reached.
 */
export interface ProductVoucher extends VoucherRecord {
  product?: ProductRecord;
}
