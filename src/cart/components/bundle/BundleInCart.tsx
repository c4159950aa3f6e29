import { uptradeBundleId } from '@/cart/rules/lines/uptrade';
import { earnsBundleCashback } from '@/cart/rules/payloads/orderItems';
import { useCartDataPerMerchant } from '@/cart/state/useCartDataPerMerchant';
import type { CartProductEntry } from '@/contract/records/cart';
import { CashbackBundle, type CashbackBundleProps } from './CashbackBundle';

interface BundleInCartProps extends Pick<CashbackBundleProps, 'currentScreen' | 'removeable' | 'showHeader'> {
  item: CartProductEntry;
}

/** A bundle as the cart has it. Its cashback is promised only while the product is there with which it came. */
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
