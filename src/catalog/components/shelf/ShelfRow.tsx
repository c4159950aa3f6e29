import { Text, View } from 'react-native';
import { useClickCarouselItem } from '@/analytics/events/carousels';
import { PRODUCT_SHELF, Product } from '@/catalog/components/card/Product';
import { CatalogImage } from '@/catalog/components/headers/CatalogImage';
import { OOSListHeader } from '@/catalog/components/lists/OOSListHeader';
import type { ShelfListEntry, SubCategoryEntry } from '@/catalog/rules/shelf/shelfEntries';
import { texts } from '@/catalog/shelfTexts';
import { catalogTestIds } from '@/catalog/testIds';
import { screenNames } from '@/contract/names/screenNames';
import type { CategoryRecord } from '@/contract/records/category';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { Disclaimer } from '@/goods/components/disclaimer/Disclaimer';
import { CART_BONUS_CATEGORY } from '@/goods/rules/categories/builtInCategories';
import { catalogListItemTypes } from '@/goods/rules/productConstants';
import { isOOSEnabled } from '@/goods/rules/products/shownStock';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ShelfRowProps {
  entry: ShelfListEntry;
  index: number;
  /** The name of the open category or list. */
  category: string;
  screenName: string;
  disclaimer?: CategoryRecord['disclaimer'];
  /** `highest` is the highest index among the rows that the owner has seen. */
  marks: { readonly highest: number };
  /** The width of the column, in points. */
  width: number;
  /** The supplier that is named above the column. The products of other suppliers show their supplier's name. */
  merchantId?: string;
}

const SubCategory = ({ entry, screenName, width }: { entry: SubCategoryEntry; screenName: string; width: number }) => {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <Text style={styles.title} accessibilityRole="header">
        {entry.label}
      </Text>
      {entry.isZeroSKU ? <Text style={styles.note}>{texts.SORRY_NAG_RERESTOCK_PA_KAMI}</Text> : null}
      {entry.banner ? (
        <>
          <View style={styles.banner}>
            <CatalogImage
              isShelfUI
              customListName=""
              banner={entry.banner}
              bannerId={entry.id}
              screenName={screenName}
              shelfWidth={width}
            />
          </View>
          <Text style={styles.caption}>{entry.bannerName}</Text>
        </>
      ) : null}
    </View>
  );
};

/** The screen name for events about a disclaimer. In the shop of the app's maker, this name is a different one. */
const disclaimerPlace = () => {
  const { name } = read(activeMerchantSlice.selectors.merchant);
  const { FMCG_SKU_Listing, Storeline_SKU_Listing } = screenNames.Disclaimer;
  return name?.includes('Zentaro') ? FMCG_SKU_Listing : Storeline_SKU_Listing;
};

/** A row in the list of products next to the categories. */
export const ShelfRow = ({
  entry,
  index,
  category,
  screenName,
  disclaimer,
  marks,
  width,
  merchantId,
}: ShelfRowProps) => {
  const styles = useStyles();
  const { runEventClickCarouselItem } = useClickCarouselItem();
  const tellPress = ({ id, merchant_id }: ProductRecord) =>
    runEventClickCarouselItem({
      merchant_id,
      carousel_item_clicked: id,
      name_of_carousel: `${category} Shelf`,
      otherParameters: { highestIndexViewed: marks.highest },
      current_screen_name: screenName,
    });
  switch (entry.type) {
    case 'PRODUCT':
      return (
        <View style={styles.card}>
          <Product
            product={entry.product}
            index={index}
            searchQuery={category}
            screenName={screenName}
            screen={PRODUCT_SHELF}
            highlightSponsoredProducts={false}
            showMerchant={entry.product.merchant_id !== merchantId}
            isPushNavigation
            onPressProductItem={() => tellPress(entry.product)}
            showLowStockNudge
            testId={`${category}-${catalogTestIds.SHELF_UI.PRODUCT_CARD}-${index}`}
          />
        </View>
      );
    case catalogListItemTypes.SUB_CATEGORY:
      return <SubCategory entry={entry} screenName={screenName} width={width} />;
    case CART_BONUS_CATEGORY.cartBonusID:
      return <Text style={[styles.title, styles.header]}>{texts.ORDER_CART_BONUS_ITEMS}</Text>;
    case catalogListItemTypes.OOS_HEADER:
      return isOOSEnabled() ? <OOSListHeader /> : null;
    case catalogListItemTypes.DISCLAIMER:
      return <Disclaimer categoryName={category} disclaimer={disclaimer ?? null} screenName={disclaimerPlace()} />;
    default:
      return null;
  }
};

const useStyles = createStyles((theme) => ({
  card: { paddingBottom: 8 },
  header: { paddingTop: 8, paddingBottom: 8 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.row, marginTop: 4, color: theme.textMid },
  banner: { marginTop: 4, borderRadius: 8, overflow: 'hidden' },
  caption: { ...Typography.regularText, ...TextSize.note, marginTop: 4, color: theme.textLow },
}));
