import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useClickCarouselItem } from '@/analytics/events/carousels';
import { click_button } from '@/analytics/events/popups';
import { customListParameters } from '@/catalog/rules/listParameters';
import { CUSTOM_LIST_MULTIPLE } from '@/contract/catalog';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { navigate } from '@/core/navigation';
import { findStored } from '@/goods/rules/products/storedProducts';
import { productsSlice } from '@/goods/state/productsSlice';
import { getCustomList } from '@/marketing/requests/marketingTools';
import { customListSlice } from '@/marketing/state/customListSlice';
import { useLoad } from '@/services/requests/useLoad';
import { ProductsCarousel } from './ProductsCarousel';

const limit = 5;
const current_screen_name = screenNames.MerchantSelection;

/** A list from the app's maker, with products from several suppliers. */
export const GenericCustomList = () => {
  const stored = useSelector(productsSlice.selectors.products);
  const lists = useSelector(customListSlice.selectors.customList);
  const list = lists.find(({ merchant_id }) => merchant_id === CUSTOM_LIST_MULTIPLE);
  // The first page of lists may not contain this one, so load it separately.
  useLoad(() => getCustomList(CUSTOM_LIST_MULTIPLE), !list && CUSTOM_LIST_MULTIPLE);
  const products = useMemo(
    () => findStored(stored, list?.ids?.map(({ id }) => id) ?? [], 'product_template_id'),
    [stored, list],
  );
  const { runEventClickCarouselItem } = useClickCarouselItem();
  if (!list || !products.length) return null;
  const openList = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.CUSTOM_LIST_VIEW_MORE, current_screen_name } });
    runEventClickCarouselItem({
      name_of_carousel: CarouselNames.CUSTOM_LIST,
      carousel_item_clicked: list.id,
      carousel_position: limit,
      merchant_id: list.merchant_id,
      customListName: list.title,
      current_screen_name,
    });
    navigate('ProductShelfUI', customListParameters(list));
  };
  return <ProductsCarousel products={products} limit={limit} onPressSeeMore={openList} />;
};
