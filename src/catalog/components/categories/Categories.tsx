import { memo, useMemo } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { texts } from '@/catalog/texts';
import { screenNames } from '@/contract/names/screenNames';
import { VoucherSource } from '@/contract/promotions';
import type { MerchantRecord } from '@/contract/records/merchant';
import { getAllCategories } from '@/goods/rules/categories/categoryLists';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { Vouchers } from '@/vouchers/components/Vouchers';
import { FlatListHeaderView } from './FlatListHeaderView';
import { TileGrid } from './TileGrid';

interface CategoriesProps {
  /** So many tiles; 0 for all. */
  limit?: number;
  /** The last of these tiles leads to the others, if there are any. */
  showViewMore?: boolean;
  itemsPerRow?: number;
  screenName?: string;
  /** Puts what a supplier has to say over its categories. */
  showMerchantDetails?: boolean;
  /** Whose categories these are; without one, those of all suppliers. */
  merchant?: MerchantRecord;
  showVouchers?: boolean;
}

/** Categories as one grid, without sections. Nothing while there are none. */
export const Categories = memo(
  ({
    limit = 0,
    showViewMore = false,
    itemsPerRow = 3,
    screenName = screenNames.Vudarur,
    showMerchantDetails = false,
    merchant,
    showVouchers = true,
  }: CategoriesProps) => {
    const styles = useStyles();
    const storedCategories = useSelector(productCategoriesSlice.selectors.categories);
    const merchantId = merchant?.id;
    const tiles = useMemo(
      () => getAllCategories({ storedCategories, merchantId, limit, showViewMore }),
      [storedCategories, merchantId, limit, showViewMore],
    );
    if (!tiles.length) return null;
    return (
      <View style={styles.section}>
        {showMerchantDetails ? (
          <FlatListHeaderView merchant={merchant} />
        ) : (
          <Text style={styles.title} accessibilityRole="header">
            {texts.CATEGORIES}
          </Text>
        )}
        <TileGrid tiles={tiles} itemsPerRow={itemsPerRow} />
        {showVouchers ? <Vouchers screenName={screenName} source={VoucherSource.MERCHANT_SELECTION} showEvent /> : null}
      </View>
    );
  },
);

const useStyles = createStyles((theme) => ({
  section: { paddingVertical: 12, backgroundColor: theme.surface },
  title: { ...Typography.boldText, ...TextSize.lead, marginHorizontal: 14, color: theme.textHigh },
}));
