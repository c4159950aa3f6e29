import type { CartProductEntry } from '@/contract/records/cart';
import { uptradeBundleId } from '@/goods/rules/cart/lines/uptrade';
import { earnsBundleCashback } from '@/goods/rules/cart/payloads/orderItems';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { CashbackBundle, type CashbackBundleProps } from './CashbackBundle';

interface BundleInCartProps extends Pick<CashbackBundleProps, 'currentScreen' | 'removeable' | 'showHeader'> {
  item: CartProductEntry;
}

/** A cashback bundle in the cart. Its cashback is shown only while the cart earns it. */
export const BundleInCart = ({ item: { merchant_id, productInfo }, ...look }: BundleInCartProps) => {
  const { productList } = useCartDataPerMerchant({ merchantId: merchant_id });
  const trigger = productList.find((line) => uptradeBundleId(line.productInfo) === productInfo.id);
  return (
    <CashbackBundle
      discoveryProducts={productInfo.bundleProducts}
      bundleItemId={productInfo.id}
      discoverySkuItem={trigger?.productInfo}
      showCashbackAmount={earnsBundleCashback(productList)}
      {...look}
    />
  );
};
