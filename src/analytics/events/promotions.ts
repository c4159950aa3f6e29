import { screenHistory } from '@/analytics/screenHistory';
import { listCouponParams, MissionStatus } from '@/contract/promotions';
import { type EventCall, send, sender, triggerHook } from './sender';

type Id = string | number;
type Fields = Readonly<Record<string, unknown>>;

export const view_banner = sender('VIEW_BANNER');
export const click_banner = sender('CLICK_BANNER');
export const view_banner_engaged = sender('VIEW_BANNER_ENGAGED');
export const view_content_card = sender('VIEW_CONTENT_CARD');
export const view_promoted_item_on_list = sender('VIEW_PROMOTED_ITEM_ON_LIST');
export const view_7am_deals = sender('VIEW_7AM_DEALS');
export const viewRecommendedProducts = sender('VIEW_RECOMMENDED_PRODUCTS');
export const clickRecommendedProduct = sender('CLICK_RECOMMENDED_PRODUCT');
export const view_sponsored_search = sender('VIEW_SPONSORED_SEARCH');
export const click_sponsored_search = sender('CLICK_SPONSORED_SEARCH');

interface PromoNudge {
  productName?: string;
  productId?: Id;
  price?: Id;
  rebate?: Id;
  promoId?: Id;
  screenName?: string;
  /** The total price of the products in the cart that come from the same supplier as this product. */
  cartAmount?: number;
}

/** @public */
export const useViewPromoNudge = triggerHook(
  'runEventViewPromoNudge',
  ({
    productName = '',
    productId = '',
    price = '',
    promoId = '',
    rebate = '',
    screenName,
    cartAmount = 0,
  }: PromoNudge) =>
    send('VIEW_PROMO_NUDGE', {
      'Product Name': productName,
      'product ID': productId,
      Price: price,
      Promo: promoId,
      Rebate: rebate,
      'Cart Size': String(cartAmount),
      current_screen_name: screenName || screenHistory().currentScreen,
    }),
);

export const useViewPromoBanner = triggerHook('runViewPromoBanner', ({ parameters }: EventCall = {}) =>
  send('VIEW_PROMO_BANNER', { ...parameters, current_screen_name: screenHistory().currentScreen }),
);

interface CRMBanner {
  banner_id?: Id;
  merchant_id?: Id;
  current_screen_name?: string;
  otherParams?: object;
}

export const view_CRM_banner = triggerHook(
  'runViewCRMBannerEvent',
  ({ banner_id = '', merchant_id = '', current_screen_name = '', otherParams }: CRMBanner) =>
    send('VIEW_CRM_BANNER', { banner_id, merchant_id, current_screen_name, ...otherParams }),
);

export const useClickCRMBanner = triggerHook(
  'runClickCRMBannerEvent',
  ({ banner_id = '', merchant_id = '', otherParams }: CRMBanner) =>
    send('CLICK_CRM_BANNER', { banner_id, merchant_id, ...otherParams }, 'FB_MOBILE_CONTENT_VIEW'),
);

export const useClickPromoVoucher = triggerHook('runEventClickPromoVoucherItem', sender('CLICK_PROMO_VOUCHER'));

export const useClickClaimVoucher = triggerHook(
  'runEventClickClaimVoucherItem',
  ({ promo_id, name_of_carousel = '', current_screen_name }: Fields) =>
    send('CLICK_CLAIM_VOUCHER', { promo_id, name_of_carousel, current_screen_name }),
);

interface ListedVoucher {
  promotion_id?: Id;
  voucherAppliedStatus?: number;
  motherProductId?: Id | null;
  rule_type?: string;
  flow?: string | readonly string[] | null;
  isMission?: boolean;
  id?: Id;
  status?: string;
}

type VoucherList = 'vouchersApplied' | 'vouchersNotApplied' | 'missionsCompleted' | 'missionsNotCompleted';

const listsOf = (voucher: ListedVoucher): readonly VoucherList[] => {
  const { voucherAppliedStatus, motherProductId, rule_type } = voucher;
  if ([voucher.flow].flat().includes(listCouponParams.eserv)) return ['vouchersNotApplied'];
  if (voucher.isMission)
    return [voucher.status === MissionStatus.COMPLETED ? 'missionsCompleted' : 'missionsNotCompleted'];
  const isListed =
    rule_type === 'total_order_cart' ||
    rule_type === 'total_order_cart_checkout' ||
    (rule_type === 'product' && (motherProductId ?? -1) !== -1);
  if (!isListed) return [];
  if (voucherAppliedStatus === 2) return ['vouchersApplied'];
  return voucherAppliedStatus === 1 ? ['vouchersApplied', 'vouchersNotApplied'] : ['vouchersNotApplied'];
};

export const view_voucher_list = triggerHook(
  'runViewVoucherListEvent',
  ({ vouchers = [], screenName = '' }: { vouchers?: readonly ListedVoucher[]; screenName?: string }) => {
    const ids = (list: VoucherList) =>
      vouchers
        .filter((voucher) => listsOf(voucher).includes(list))
        .map((voucher) => (list.startsWith('missions') ? voucher.id : voucher.promotion_id))
        .join(',');
    send('VIEW_VOUCHER_LIST', {
      current_screen_name: screenName,
      vouchersApplied: ids('vouchersApplied'),
      vouchersNotApplied: ids('vouchersNotApplied'),
      missionsCompleted: ids('missionsCompleted'),
      missionsNotCompleted: ids('missionsNotCompleted'),
    });
  },
);
