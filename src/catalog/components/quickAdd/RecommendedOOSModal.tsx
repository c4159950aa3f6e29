import { useState } from 'react';
import { Text, View } from 'react-native';
import { useClickCarouselItem } from '@/analytics/events/carousels';
import { click_button, close_popup } from '@/analytics/events/popups';
import { clickRecommendedProduct, viewRecommendedProducts } from '@/analytics/events/promotions';
import { screenHistory } from '@/analytics/screenHistory';
import { useScrollCarousel } from '@/analytics/viewing/scrollEvents';
import { ZTProductCarouselCard } from '@/catalog/components/pieces/ZTProductCarouselCard';
import { getVariants } from '@/catalog/rules/cardState';
import { substituteTexts } from '@/catalog/substituteTexts';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import type { ProductRecord } from '@/contract/records/product';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { updateCartWithLatestData } from '@/goods/components/adding/updateCartWithLatestData';
import { useScrollSpan } from '@/ui/hooks/useScrollSpan';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface RecommendedOOSModalProps {
  isVisible?: boolean;
  onCloseModal?: () => void;
  /** Products that the owner can order instead of the one that is out of stock. The best comes first. */
  recommendedItems?: readonly ProductRecord[];
  /** The product that is out of stock. */
  productId?: string;
  screenName?: string;
}

const shown = 4;
const merchant_id = envConfig.ZT_DEFAULT_MERCHANT_ID;

/** Offers other products if one is out of stock. */
export const RecommendedOOSModal = ({
  isVisible = false,
  onCloseModal,
  recommendedItems = [],
  productId = '',
  screenName = '',
}: RecommendedOOSModalProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const [isConfirmed, setIsConfirmed] = useState(false);
  const items = recommendedItems.slice(0, shown);
  const popup = {
    popup_name: 'RecommendedOOSProductsModal',
    OOS_product_id: productId,
    current_screen_name: screenName,
  };
  useViewPopup(isVisible, () => {
    viewRecommendedProducts({
      parameters: {
        current_screen_name: screenName,
        number_of_slots_displayed: items.length,
        reco_mother_product_ids: items.map(({ mother_product_id }) => mother_product_id).join(),
      },
    });
    return popup;
  });
  const { runEventClickCarouselItem } = useClickCarouselItem();
  const { callbackRunScrollCarousel } = useScrollCarousel({
    carouselName: 'RecommendedOOSItems',
    merchant_id,
    shouldTriggerSideEffects: false,
  });
  const scroll = useScrollSpan(({ contentOffset }) =>
    callbackRunScrollCarousel({ depth: contentOffset.x, maxVisibleIndex: 2 }),
  );

  const press = (item: ProductRecord, index = 0) => {
    runEventClickCarouselItem({
      carousel_item_clicked: productId || item.mother_product_id || '',
      name_of_carousel: CarouselNames.RECOMMENDED_OOS_ITEMS,
      carousel_position: index,
      merchant_id,
      current_screen_name: screenName || screenHistory().currentScreen,
    });
    clickRecommendedProduct({
      parameters: { current_screen_name: screenName, product_id: item.id, index_of_recommendation_clicked: index },
    });
    navigate('Product', { products: updateCartWithLatestData(getVariants(item)), index });
    onCloseModal?.();
  };
  const confirm = () => {
    setIsConfirmed(true);
    click_button({
      parameters: {
        ...popup,
        'Button Name': substituteTexts.primaryButtonLabel,
        current_screen_name: screenName || screenHistory().currentScreen,
      },
    });
  };
  const close = () => {
    close_popup({ parameters: popup });
    onCloseModal?.();
  };
  return (
    <Dialog
      isVisible={isVisible}
      width="92%"
      onCloseModal={null}
      onRequestClose={close}
      title={substituteTexts.title}
      message={substituteTexts.subTitle}
      primary={{ label: substituteTexts.primaryButtonLabel, onPress: confirm, isVisible: !isConfirmed }}
      secondary={{ label: substituteTexts.secondaryButtonLabel, onPress: close }}
    >
      <ZTFlatList
        horizontal
        data={items}
        keyExtractor={({ id }) => id}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.items}
        style={styles.list}
        onScroll={scroll}
        renderItem={({ item, index }) => (
          <ZTProductCarouselCard product={item} index={index} showSkuTag onPress={press} />
        )}
      />
      {isConfirmed ? (
        <View style={styles.confirmed}>
          <FAIcon icon={iconNames.CIRCLE_CHECK} size={20} color={theme.greenShade} />
          <Text style={styles.confirmedText}>{substituteTexts.primaryButtonLabel}</Text>
        </View>
      ) : null}
    </Dialog>
  );
};

const useStyles = createStyles((theme) => ({
  list: { width: '100%', flexGrow: 0, marginTop: 16 },
  items: { gap: 8, paddingTop: 6, paddingHorizontal: 8 },
  confirmed: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 16 },
  confirmedText: { ...Typography.boldText, flexShrink: 1, fontSize: 14, lineHeight: 20, color: theme.greenShade },
}));
