import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_carousel } from '@/analytics/events/carousels';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { texts } from '@/catalog/supplierTexts';
import { catalogTestIds } from '@/catalog/testIds';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import type { CartProductEntry } from '@/contract/records/cart';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import { useShared } from '@/core/state/sharedContext';
import { getFormattedPesos } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { DataContext } from '@/goods/state/dataContext';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardRow } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { InViewport } from '@/ui/viewport/InViewport';
import { ImagesTile } from './ImagesTile';
import { SupplierLogo } from './SupplierLogo';

const { HEADER, CAROUSEL_ITEM } = catalogTestIds.MERCHANT_LISTING_PAGE.ADD_MORE_AND_CHECKOUT_CAROUSEL;
const { runEventViewCarousel } = view_carousel();

interface CartPerMerchantCarouselItemProps {
  merchant: MerchantRecord;
  /** The supplier's goods in the cart. */
  products: readonly CartProductEntry[];
  testId: string;
}

const CartPerMerchantCarouselItem = ({ merchant, products, testId }: CartPerMerchantCarouselItemProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const { navigateToMerchantHome } = useMerchant({ merchantData: merchant });
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      style={styles.card}
      onPress={() => navigateToMerchantHome()}
      {...getID(testId)}
    >
      <ImagesTile products={products} />
      <View style={styles.words}>
        <View style={styles.supplier}>
          <SupplierLogo merchant={merchant} size={24} />
          <Text style={styles.name} numberOfLines={1}>
            {merchant.name}
          </Text>
        </View>
        <Text style={styles.total}>
          {`${appStrings.ORDER_TOTAL}: `}
          <Text style={styles.amount}>{getFormattedPesos(sum(products.map(({ amount }) => amount)))}</Text>
        </Text>
      </View>
      <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={theme.textMid} />
    </TouchableOpacity>
  );
};

/** The suppliers whose goods are in the cart. A press on a supplier opens its products. */
export const CartPerMerchantCarousel = ({ screenName = '' }: { screenName?: string }) => {
  const styles = useStyles();
  const cart = useSelector(myCartSlice.selectors.objProductList);
  const merchants = useShared(DataContext, (context) => context.merchants);
  const entries = Object.values(cart);
  const carts = merchants
    .map((merchant) => ({ merchant, products: entries.filter(({ merchant_id }) => merchant_id === merchant.id) }))
    .filter(({ products }) => products.length > 0);
  if (!carts.length) return null;
  const tellViewed = () =>
    runEventViewCarousel({
      name_of_carousel: CarouselNames.ADD_MORE_AND_CHECKOUT_CAROUSEL,
      ids: [...new Set(entries.map(({ merchant_id }) => merchant_id))],
      current_screen_name: screenName,
    });
  return (
    <InViewport onEnter={tellViewed} style={styles.section}>
      <Text style={styles.title} {...getID(HEADER)}>{`💸 ${texts.ADD_MORE_ITEMS_AND_CHECKOUT}`}</Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {carts.map(({ merchant, products }, index) => (
          <CartPerMerchantCarouselItem
            key={merchant.id}
            merchant={merchant}
            products={products}
            testId={`${CAROUSEL_ITEM}-${index}`}
          />
        ))}
      </ScrollView>
    </InViewport>
  );
};

const useStyles = createStyles((theme) => ({
  section: { gap: 8, paddingVertical: 12 },
  title: { ...Typography.boldText, ...TextSize.lead, marginHorizontal: 14, color: theme.textHigh },
  cards: { gap: 12, paddingHorizontal: 14 },
  card: {
    ...cardRow(theme),
    width: 288,
    padding: 10,
    backgroundColor: theme.surface,
  },
  words: { flex: 1, gap: 4 },
  supplier: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...Typography.boldText, flex: 1, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  total: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  amount: { ...Typography.boldText, color: theme.textHigh },
}));
