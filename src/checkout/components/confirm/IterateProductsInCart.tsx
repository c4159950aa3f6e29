import type { ReactElement } from 'react';
import { useSelector } from 'react-redux';
import { useScrollScreen } from '@/analytics/viewing/scrollEvents';
import { isItemUptradeBundle } from '@/cart/rules/uptrade';
import { productCategoriesSlice } from '@/catalog/state/productCategoriesSlice';
import { type CategoryGroup, groupProductsByCategory } from '@/checkout/rules/confirm/groupProductsByCategory';
import type { CartProductEntry } from '@/contract/records/cart';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { CategoryName } from './CategoryName';
import { ItemInCart } from './ItemInCart';

type Row = { group: CategoryGroup; item?: undefined } | { item: CartProductEntry };

interface IterateProductsInCartProps {
  productList: readonly CartProductEntry[];
  footer: ReactElement;
}

/** What is ordered from one supplier, by category. */
export const IterateProductsInCart = ({ productList, footer }: IterateProductsInCartProps) => {
  const { runScrollScreen } = useScrollScreen();
  const categories = useSelector(productCategoriesSlice.selectors.categories);
  const groups = groupProductsByCategory(
    productList.filter(({ productInfo }) => !isItemUptradeBundle(productInfo)),
    categories.filter(({ namespace }) => namespace === 'category'),
  );
  if (!groups.length) return null;
  const rows = groups.flatMap((group): Row[] => [{ group }, ...group.products.map((item) => ({ item }))]);
  return (
    <ZTFlatList
      data={rows}
      keyExtractor={keyOf}
      renderItem={draw}
      ListFooterComponent={footer}
      onScrollEndDrag={runScrollScreen}
    />
  );
};

const keyOf = (row: Row) => (row.item ? row.item.productInfo.id : `category ${row.group.categoryName}`);

const draw = ({ item: row }: { item: Row }) =>
  row.item ? (
    <ItemInCart item={row.item} />
  ) : (
    <CategoryName name={row.group.categoryName} disclaimer={row.group.disclaimer} />
  );
