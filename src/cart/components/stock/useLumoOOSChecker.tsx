import { useState } from 'react';
import { GET_LUMO_OOS_CHECKER } from '@/cart/requests/stockCheck';
import { stockTexts as texts } from '@/cart/stockTexts';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { useFocusCheck } from '@/core/screenFocus';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { read } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import { getOOSProducts, type OutOfStockEntry, type StockAnswer } from '@/goods/rules/cart/lines/outOfStock';
import { isCheckoutAllowed } from '@/goods/rules/cart/minimumOrder';
import { netAmount } from '@/goods/rules/cart/totals';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { Toast } from '@/ui/overlays/Toast';
import { OOSItemBottomSheet } from './OOSItemBottomSheet';

interface StockCheck {
  merchantId: string;
  /** Runs when everything that is in the cart can be ordered. */
  onOOSCheckerCompleted: () => void;
}

/**
 * Checks the stock before the owner orders a supplier's cart. If goods are sold out, the owner decides in
 * `outOfStockSheet`. The caller has to render this sheet.
 */
export const useLumoOOSChecker = ({ merchantId, onOOSCheckerCompleted }: StockCheck) => {
  const { merchant } = useMerchant({ merchant_id: merchantId });
  const isFocused = useFocusCheck();
  const { pending, waitFor } = usePending();
  const { queryData } = useZTLazyQuery<{ response?: StockAnswer | null }>({
    query: GET_LUMO_OOS_CHECKER,
    location: 'GET_LUMO_OOS_CHECKER',
    onError: () => Toast({ message: texts.UNAUTHORIZED_OOS_CHECKER }),
  });
  const [OOSProducts, setOOSProducts] = useState<readonly OutOfStockEntry[]>([]);

  // Read the cart each time, because it may change while the app waits for the answer.
  const cartLines = () =>
    Object.values(read(myCartSlice.selectors.objProductList)).filter(({ merchant_id }) => merchant_id === merchantId);
  const proceed = () => {
    const lines = cartLines();
    if (!lines.length) return Toast({ message: texts.NO_PRODUCTS_IN_CART_TO_CHECK_OUT });
    if (!isCheckoutAllowed(merchant, netAmount(lines), merchant.with_existing_order))
      return Toast({ message: texts.BELOW_MINIMUM });
    onOOSCheckerCompleted();
  };

  const ask = async (storeId: string) => {
    const ids = cartLines().map(({ productInfo }) => productInfo.id);
    const { data, error } = await queryData({ variables: { productIds: [], storeId, ids } });
    if (error || !isFocused()) return;
    if (!data.response) return Toast({ message: texts.UNAUTHORIZED_OOS_CHECKER });
    const found = getOOSProducts(data.response, cartLines());
    if (found.length) setOOSProducts(found);
    else proceed();
  };

  const handleGetLumoOOSChecker = () => {
    if (!merchant.id || !merchant.name || pending) return;
    const isAsked = merchant.isZentaro && !isFlagEnabled(featureFlagKeys.IS_BYPASS_SKU_AVAILABILITY);
    if (!isAsked || !cartLines().length) return proceed();
    const storeId = String(keyValueStore.get(storageKeys.FMCG_STORE_ID));
    if (!storeId) return Toast({ message: texts.UNAUTHORIZED_MISSING_CREDENTIALS });
    waitFor('stock', () => ask(storeId));
  };

  return {
    handleGetLumoOOSChecker,
    isChecking: pending !== '',
    outOfStockSheet: OOSProducts.length > 0 && (
      <OOSItemBottomSheet
        OOSProducts={OOSProducts}
        merchantId={merchantId}
        onClose={() => setOOSProducts([])}
        onCheckOut={proceed}
      />
    ),
  };
};
