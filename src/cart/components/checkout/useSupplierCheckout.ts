import { useEffect } from 'react';
import { useCheckoutCart } from '@/analytics/events/cart';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { setTTIStartTime } from '@/analytics/timing';
import { useLumoOOSChecker } from '@/cart/components/stock/useLumoOOSChecker';
import { datesToReport, loadDatesToReport } from '@/cart/requests/datesToReport';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { parseEventParamDeliveryDates } from '@/checkout/rules/dates/cartDates';
import { purchasePayload } from '@/checkout/rules/order/purchasePayload';
import { dealChosenFor } from '@/checkout/state/checkoutSlice';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MerchantRecord } from '@/contract/records/merchant';
import { navigate } from '@/core/navigation';
import { read } from '@/core/state/store';
import { getMinimumOrderAmount, isCheckoutAllowed } from '@/goods/rules/cart/minimumOrder';
import { getCartVouchers } from '@/goods/rules/deals/evaluation/orderVouchers';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { afterPaint } from '@/platform/device/idle';
import { setAllVouchersTTIs } from '@/vouchers/components/setAllVouchersTTIs';
import { useWaitForDeals } from '@/vouchers/components/useWaitForDeals';

interface SupplierCheckout {
  merchantId: string;
  /** Runs if a product is below its minimum quantity. The owner has to correct that first. */
  onBelowMinimum: () => void;
}

/** Takes the owner from one supplier's cart to its order. */
export const useSupplierCheckout = ({ merchantId, onBelowMinimum }: SupplierCheckout) => {
  const { merchant } = useMerchant({ merchant_id: merchantId });
  const cart = useCartDataPerMerchant({ merchantId });
  const { runEventCheckoutCart } = useCheckoutCart();
  const isZentaro = merchant.isZentaro === true;
  useEffect(() => {
    if (isZentaro) afterPaint(() => loadDatesToReport(merchantId));
  }, [merchant]);
  const { amountNoShippingFee: amount, productList } = cart;
  const hasExistingOrder = merchant.with_existing_order === true;
  const storeMinOrderAmount = getMinimumOrderAmount(merchant);

  const report = () => {
    const current_screen_name = screenHistory().currentScreen;
    const vouchers = getCartVouchers({
      cartData: cart,
      skuAndTocVouchers: read(vouchersSlice.selectors.skuAndTocVouchers),
    });
    const days = parseEventParamDeliveryDates(datesToReport(merchantId), cart.amount, cart.minimumOrder);
    const product_ids = Object.values(cart.product_id);
    runEventCheckoutCart(
      {
        amount: cart.amount,
        subcategory_ids: Object.values(cart.sub_category_id),
        category_ids: Object.values(cart.category_id),
        product_ids,
        brand_ids: Object.values(cart.brand_id),
        products_count: product_ids.length || '',
        merchantId,
        promoRebate: cart.promoRebate,
        rebate: cart.rebate,
        cart_merchants_ids: cart.cart_merchants_ids,
        vouchersApplied: vouchers.allAppliedVouchersIds.join(','),
        vouchersNotApplied: vouchers.allNonAppliedVouchersIds.join(','),
        available_delivery_dates: days.available,
        unavailable_delivery_dates: days.unavailable,
        current_screen_name,
      },
      isZentaro,
    );
    click_button({ parameters: { 'Button Name': ButtonNames.CHECK_OUT, current_screen_name } });
  };

  const openOrder = () => {
    // Read the cart again, because sold-out goods may have left it since the last render.
    const productList = Object.values(read(myCartSlice.selectors.objProductList)).filter(
      ({ merchant_id }) => merchant_id === merchantId,
    );
    // Ignore the active checkout voucher here. The order gets it automatically, so the owner doesn't have to choose it.
    const vouchers = { ...read(vouchersSlice.selectors.all), activeTOCCheckoutVoucher: null };
    const order = purchasePayload({ purchase: {}, merchant: merchant as MerchantRecord, productList, vouchers });
    const context = {
      merchantId,
      // Without a name, the next screen would expect orders from several suppliers.
      merchantName: merchant.name ?? '',
      storeMinOrderAmount,
      hasMetMinAmount: order.amount >= storeMinOrderAmount,
      hasExistingOrder,
      selectedTOCId: read(dealChosenFor(merchantId)),
    };
    if (isZentaro && order.selectedTOCVoucher) {
      setAllVouchersTTIs();
      const screenName = screenNames.AllVouchersActivity;
      const params = { ...context, merchant, screenName, selectVoucherFlow: true };
      // Open the list of vouchers inside the cart's stack. Otherwise the back button of the next screen would skip it.
      return navigate('Cart', { screen: 'AllVouchers', params });
    }
    setTTIStartTime({ key: storageKeys.TTI_START_CONFIRM_ORDER_ACTIVITY });
    navigate('OrderConfirm', context);
  };
  const { areDealsAwaited, openAfterDeals } = useWaitForDeals(openOrder);
  const { handleGetLumoOOSChecker, isChecking, outOfStockSheet } = useLumoOOSChecker({
    merchantId,
    onOOSCheckerCompleted: openAfterDeals,
  });

  const checkout = () => {
    if (!merchant.id) return;
    report();
    if (cart.areSKUsMetMinOrderQty) handleGetLumoOOSChecker();
    else onBelowMinimum();
  };

  return {
    isChecking: isChecking || areDealsAwaited,
    outOfStockSheet,
    merchant: merchant as MerchantRecord,
    cart,
    isAllowed: productList.length > 0 && isCheckoutAllowed(merchant, amount, hasExistingOrder),
    checkout,
  };
};
