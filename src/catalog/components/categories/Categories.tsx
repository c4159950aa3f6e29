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
  /** The largest number of tiles. 0 means no limit. */
  limit?: number;
  /** If true, the last tile leads to the categories beyond `limit`. */
  showViewMore?: boolean;
  itemsPerRow?: number;
  screenName?: string;
  /** Shows the supplier's banners and offers above the categories. */
  showMerchantDetails?: boolean;
  /** The supplier of the categories. Without one, the categories of all suppliers are shown. */
  merchant?: MerchantRecord;
  showVouchers?: boolean;
}

/** The categories in one grid, without sections. If there are none, nothing is shown. */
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
