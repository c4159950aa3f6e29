import { generateFBEventRequiredParams, postFbEvent } from '@/analytics/destinations/facebook';
import type { EventCall } from '@/analytics/events/sender';
import { screenNameAt } from '@/analytics/screenHistory';
import { getTabFromTabId } from '@/catalog/rules/search/searchConstants';
import type { ContentCardRecord } from '@/contract/records/marketingTool';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import { resolveProductTag } from '@/core/values/products';
import { getVouchersApplied } from '@/goods/rules/deals/evaluation/appliedVouchers';
import { getMerchant, isZentaroFMCG } from '@/goods/rules/merchants/merchantHelpers';
import { getSupplierContentCard } from '@/marketing/rules/contentCardChoice';

interface ViewedItem {
  /** The packs of one product. */
  products?: readonly ProductRecord[];
  viewItemScreen: (call: EventCall) => void;
  screenName?: string;
  merchants: readonly MerchantRecord[];
  is_7am_deals?: number;
  /** The id of the search tab that the owner has chosen. */
  selectedTab?: string;
  supplierContentCards?: readonly ContentCardRecord[];
  otherParams?: object;
}

/** Reports each pack of the product that the owner looks at. Each report goes to two analytics services. */
export const handleViewItemScreenEvent = ({
  products = [],
  viewItemScreen,
  screenName = '',
  merchants,
  is_7am_deals = 0,
  selectedTab = '',
  supplierContentCards = [],
  otherParams,
}: ViewedItem) => {
  const merchant_id = products[0]?.merchant_id;
  if (!merchant_id) return;
  const merchant: Partial<MerchantRecord> = getMerchant(merchant_id, merchants) ?? {};
  const current_screen_name = screenNameAt(merchant, screenName);
  for (const product of products) {
    const { id, mother_product_id = '', bundleId, quantity = 0, promoData } = product;
    const productId = isZentaroFMCG(merchant.code) ? mother_product_id : bundleId || id;
    const { applied, nonApplied } = getVouchersApplied({ sku: product });
    const parameters = {
      'Product Tag': resolveProductTag({
        is_new: product.is_new ?? 0,
        skuAvailable: product.is_available ?? 0,
        skuHide: product.isHide ?? '0',
        promoData,
      }),
      'Product Name': product.display_name ?? '',
      'product ID': productId,
      merchant_id,
      vouchersApplied: applied,
      vouchersNotApplied: nonApplied,
      is_7am_deals,
      subCategory: product.subCategory ?? '',
      IS_PartOfCaptaincy: product.isPartOfCategoryCaptaincy ?? false,
      current_screen_name,
      state: getSupplierContentCard({ product, supplierContentCards }) ? 'with_supplier_voucher' : '',
      ...otherParams,
      ...(selectedTab && { filter_applied: getTabFromTabId({ id: selectedTab })?.text ?? '' }),
    };
    viewItemScreen({ parameters });
    postFbEvent('fb_mobile_content_view', {
      ...parameters,
      'Screen Name': current_screen_name,
      ...generateFBEventRequiredParams({ fbContent: [{ id: productId, quantity }], fbContentIDs: [productId] }),
    });
  }
};
