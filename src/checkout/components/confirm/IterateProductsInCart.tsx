import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useScrollScreen } from '@/analytics/viewing/scrollEvents';
import { BundleInCart } from '@/cart/components/bundle/BundleInCart';
import { withFee } from '@/catalog/components/pieces/EarliestDelivery';
import { SupplierLine } from '@/checkout/components/summary/SupplierLine';
import { useEarliestFee } from '@/checkout/requests/useEarliestFee';
import { type CategoryGroup, groupProductsByCategory } from '@/checkout/rules/groupProductsByCategory';
import type { CartData, CartProductEntry } from '@/contract/records/cart';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { VoucherRecord } from '@/contract/records/voucher';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { minimumTexts } from '@/goods/minimumTexts';
import { isItemUptradeBundle } from '@/goods/rules/cart/lines/uptrade';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { CategoryName } from './CategoryName';
import { ItemInCart } from './ItemInCart';
import { Subtotal } from './Subtotal';

type Row = { group: CategoryGroup; isEnd?: boolean; item?: undefined } | { item: CartProductEntry };

interface IterateProductsInCartProps {
  merchant?: Partial<MerchantRecord>;
  /** The promotions of the cart. */
  vouchers?: readonly VoucherRecord[];
  cartData: Pick<CartData, 'productList' | 'amountNoShippingFee'>;
  /** Shown after the last line. */
  footer?: ReactElement;
}

/** The products ordered from one supplier, grouped by category. */
export const IterateProductsInCart = ({ merchant = {}, vouchers, cartData, footer }: IterateProductsInCartProps) => {
  const { productList, amountNoShippingFee } = cartData;
  const isSimplified = useGetIsSimplifiedOrderingFlow();
  const { runScrollScreen } = useScrollScreen();
  const categories = useSelector(productCategoriesSlice.selectors.categories);
  const isBundle = ({ productInfo }: CartProductEntry) => isItemUptradeBundle(productInfo);
  const bundle = productList.find(isBundle);
  const groups = groupProductsByCategory(
    productList.filter((entry) => !isBundle(entry)),
    categories.filter(({ namespace }) => namespace === 'category'),
  );
  if (!productList.length) return null;
  const rows = groups.flatMap((group): Row[] => [
    { group },
    ...group.products.map((item) => ({ item })),
    ...(isSimplified ? [{ group, isEnd: true }] : []),
  ]);
  const subtotal = <Subtotal merchant={merchant} vouchers={vouchers} amount={amountNoShippingFee} />;
  const renderItem = ({ item: row }: { item: Row }) => {
    if (row.item) return <ItemInCart item={row.item} />;
    const { categoryName, disclaimer } = row.group;
    return row.isEnd ? subtotal : <CategoryName name={categoryName} disclaimer={disclaimer} />;
  };
  return (
    <ZTFlatList
      data={rows}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ListHeaderComponent={isSimplified ? <Supplier merchant={merchant} itemCount={productList.length} /> : null}
      ListFooterComponent={
        <View style={styles.end}>
          {bundle && <BundleInCart item={bundle} showHeader />}
          {(!isSimplified || !groups.length) && subtotal}
          {footer}
        </View>
      }
      onScroll={runScrollScreen}
    />
  );
};

const Supplier = ({ merchant, itemCount }: { merchant: Partial<MerchantRecord>; itemCount: number }) => (
  <SupplierLine
    merchant={merchant}
    itemCount={itemCount}
    datePrefix={`${minimumTexts.EARLIEST_DELIVERY}, `}
    date={withFee(formatDate(merchant.earliest_delivery_day, dateFormats.ddddMMMD), useEarliestFee(merchant))}
  />
);

const keyOf = (row: Row) =>
  row.item ? row.item.productInfo.id : `${row.isEnd ? 'end of' : 'category'} ${row.group.categoryName}`;

const styles = { end: { paddingTop: 12 } };
