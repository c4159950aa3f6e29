import { Text, View } from 'react-native';
import { PRODUCT_SHELF, Product } from '@/catalog/components/card/Product';
import { CatalogImage } from '@/catalog/components/headers/CatalogImage';
import { CART_BONUS_CATEGORY } from '@/catalog/rules/categories/builtInCategories';
import { catalogListItemTypes } from '@/catalog/rules/productConstants';
import type { ShelfListEntry, SubCategoryEntry } from '@/catalog/rules/shelf/shelfEntries';
import { texts } from '@/catalog/shelfTexts';
import { catalogTestIds } from '@/catalog/testIds';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ShelfRowProps {
  entry: ShelfListEntry;
  index: number;
  /** The name of what is open. */
  category: string;
  screenName: string;
  /** Of the column, in points. */
  width: number;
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
              bannerId={entry.recoId}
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

/** A row of the products beside the categories. */
export const ShelfRow = ({ entry, index, category, screenName, width }: ShelfRowProps) => {
  const styles = useStyles();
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
            isPushNavigation
            showLowStockNudge
            testId={`${category}-${catalogTestIds.SHELF_UI.PRODUCT_CARD}-${index}`}
          />
        </View>
      );
    case catalogListItemTypes.SUB_CATEGORY:
      return <SubCategory entry={entry} screenName={screenName} width={width} />;
    case CART_BONUS_CATEGORY.cartBonusID:
      return <Text style={[styles.title, styles.header]}>{texts.ORDER_CART_BONUS_ITEMS}</Text>;
    default:
      return null;
  }
};

const useStyles = createStyles((theme) => ({
  card: { paddingBottom: 8 },
  header: { paddingTop: 12, paddingBottom: 8 },
  title: { ...Typography.boldText, fontSize: 15, lineHeight: 24, color: theme.textHigh },
  note: { ...Typography.regularText, marginTop: 4, fontSize: 13, lineHeight: 18, color: theme.textMid },
  banner: { marginTop: 4, borderRadius: 8, overflow: 'hidden' },
  caption: { ...Typography.regularText, marginTop: 4, fontSize: 11, lineHeight: 16, color: theme.textLow },
}));
