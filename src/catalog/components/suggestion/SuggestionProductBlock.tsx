import { useMemo, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useClickCarouselItem, view_carousel } from '@/analytics/events/carousels';
import { click_button } from '@/analytics/events/popups';
import { clickRecommendedProduct, viewRecommendedProducts } from '@/analytics/events/promotions';
import { screenHistory } from '@/analytics/screenHistory';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { suggestionBlockTypes } from '@/catalog/rules/recommendations/suggestionBlocks';
import {
  isViewAll,
  type PageEntry,
  sliceArray,
  suggestionListParameters,
  suggestionTitle,
} from '@/catalog/rules/suggestionBlocks';
import { suggestionProductBlockSlice } from '@/catalog/state/suggestionProductBlockSlice';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import { navigate } from '@/core/navigation';
import { useIsScreenFocused } from '@/core/screenFocus';
import { isEmpty } from '@/core/values/isEmpty';
import { RECO_PROMO } from '@/goods/rules/cart/lines/uptrade';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { HeadingWithAll } from '@/ui/lists/HeadingWithAll';
import { PageDots } from '@/ui/lists/PageDots';
import { SnapCarousel } from '@/ui/lists/SnapCarousel';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { SuggestionTile } from './SuggestionTile';

const { PRODUCT_BLOCK } = CarouselNames;
const { PRODUCT_PER_ARRAY, RECO_FOR_YOU_TYPE, VIEW_ALL } = suggestionBlockTypes;
const current_screen_name = screenNames.MerchantSelection;

const useTiming = (isShown: boolean, product_block_type?: string) => {
  const isFocused = useIsScreenFocused();
  const startTime = useMemo(() => (isFocused ? getCurrentTime() : 0), [isFocused]);
  useViewComponentTTI({
    predicate: isShown && isFocused && String(screenHistory().currentScreen).includes(current_screen_name),
    isDoneTTI: useRef(false),
    startTime,
    componentName: PRODUCT_BLOCK,
    screenName: current_screen_name,
    product_block_type,
  });
};

/** The products that the server has chosen for the store. A press on one of them opens the whole list. */
export const SuggestionProductBlock = () => {
  const styles = useStyles();
  const block = useSelector(suggestionProductBlockSlice.selectors.productBlock);
  const [page, setPage] = useState(0);
  const { runEventViewCarousel } = view_carousel();
  const { runEventClickCarouselItem } = useClickCarouselItem();
  const singles = useMemo(() => (block.products ?? []).filter(({ is_single }) => is_single), [block.products]);
  const pages = useMemo(() => sliceArray(singles, PRODUCT_PER_ARRAY), [singles]);
  useTiming(pages.length > 0, block.type);

  const facts = { productBlockType: suggestionTitle(block), productBlockId: block.id };
  const openList = (scrollToId?: string) =>
    navigate('Products', { screen: 'ProductCatalog', params: suggestionListParameters(block, scrollToId) });
  const openAll = () => {
    click_button({
      parameters: {
        ButtonName: ButtonNames.SUGGESTION_PRODUCT_BLOCK.PROMOBLOCK_VIEW_ALL,
        productBlockId: block.id,
        current_screen_name: screenHistory().currentScreen,
      },
    });
    openList();
  };
  const openProduct = ({ id, mother_product_id = '', promoData }: ProductRecord, index: number) => {
    runEventClickCarouselItem({
      name_of_carousel: PRODUCT_BLOCK,
      carousel_item_clicked: id,
      carousel_position: index,
      otherParameters: facts,
      current_screen_name,
    });
    const promotion = isEmpty(promoData) ? '' : RECO_PROMO;
    clickRecommendedProduct({
      parameters: { current_screen_name, product_id: id, promotion, index, mother_product_id },
    });
    openList(id);
  };
  const enter = () => {
    runEventViewCarousel({ name_of_carousel: PRODUCT_BLOCK, restParams: facts, current_screen_name });
    viewRecommendedProducts({ parameters: { current_screen_name, number_of_slots_displayed: singles.length } });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the functions for presses change at each redraw, but do the same for the same block
  const renderPage = useMemo(
    () =>
      ({ item }: { item: readonly PageEntry[] }) => (
        <View style={styles.page}>
          {item.map((entry, index) =>
            isViewAll(entry) ? (
              <TouchableOpacity
                key={entry.id}
                style={[styles.place, styles.all]}
                onPress={openAll}
                accessibilityRole="button"
              >
                <Text style={styles.link}>{VIEW_ALL}</Text>
                <FAIcon icon={iconNames.ARROW_RIGHT} size={16} color={styles.link.color} />
              </TouchableOpacity>
            ) : (
              <View key={entry.id} style={styles.place}>
                <SuggestionTile product={entry} onPress={() => openProduct(entry, index)} />
              </View>
            ),
          )}
        </View>
      ),
    [block, styles],
  );

  if (!pages.length) return null;
  const borderColor = (block.type === RECO_FOR_YOU_TYPE && block.borderColor) || styles.link.color;
  return (
    <View style={styles.section}>
      <InViewport onEnter={enter} style={[styles.block, { borderColor }]}>
        <HeadingWithAll title={block.name ?? ''} onViewAll={openAll} label={VIEW_ALL} style={styles.top} />
        <SnapCarousel data={pages} renderItem={renderPage} onSnap={setPage} testID="recommendedForYouList" />
        <PageDots count={pages.length} active={page} style={styles.dots} />
      </InViewport>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingHorizontal: 14, paddingVertical: 8, backgroundColor: theme.surface },
  block: { paddingVertical: 12, borderWidth: 1, borderRadius: 12, overflow: 'hidden' },
  top: { paddingHorizontal: 12 },
  link: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 24, color: theme.primaryBase },
  page: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, paddingHorizontal: 6 },
  place: { width: '50%', paddingHorizontal: 6 },
  all: { ...Containers.rowCenterCenter, gap: 8, minHeight: 68 },
  dots: { marginTop: 12 },
}));
