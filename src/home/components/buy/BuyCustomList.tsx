import { memo, useMemo } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { texts as catalogTexts } from '@/catalog/texts';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { useShared } from '@/core/state/sharedContext';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';
import { homeCustomLists } from '@/home/rules/homeCustomLists';
import { texts } from '@/home/texts';
import { customListSlice } from '@/marketing/state/customListSlice';
import { SearchButton } from '@/ui/header/SearchButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { lineLimit, scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { BuyCustomItem } from './BuyCustomItem';
import { openCustomListTile } from './openCustomListTile';

const { HOME_CUSTOMLIST_VIEW_MORE, ZT_BEST_SELLERS, ZT_VOUCHERS } = homeCustomLists;

const Magnifier = () => {
  const styles = useStyles();
  return (
    <View style={styles.magnifier}>
      <FAIcon icon={iconNames.MAGNIFYING_GLASS} size={16} color={styles.icon.color} />
    </View>
  );
};

/**
 * The product lists of the supplier whose shop the owner opened last. If the owner hasn't opened a shop yet, it shows
 * the lists of the app's maker.
 */
export const BuyCustomList = memo(({ screenName }: { screenName: string }) => {
  const styles = useStyles();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const active = useSelector(activeMerchantSlice.selectors.merchant);
  const own = useShared(DataContext, ({ merchants }) => getMerchant(envConfig.ZT_DEFAULT_MERCHANT_ID, merchants));
  const merchant = active.id ? active : own;
  const customList = useSelector(customListSlice.selectors.customList);
  const lists = useMemo(
    () => customList.filter(({ merchant_id }) => merchant && String(merchant_id) === String(merchant.id)),
    [customList, merchant],
  );
  const hasVouchers = isFeatureEnabled(flags, featureFlagKeys.IS_BUY_REWORK_VOUCHER_ENABLED);
  const tiles = [...lists, ZT_BEST_SELLERS, ...(hasVouchers ? [ZT_VOUCHERS] : []), HOME_CUSTOMLIST_VIEW_MORE];
  return (
    <View style={styles.section}>
      <View style={styles.top}>
        <View style={styles.words}>
          <Text style={styles.title} accessibilityRole="header">
            {appStrings.ORDER}
          </Text>
          <Text style={styles.note} numberOfLines={lineLimit(1)}>
            {texts.USE_YOUR} {appStrings.LEDRA} {appStrings.PESOS}
          </Text>
        </View>
        <View style={[styles.search, { width: scaledWithText(117) }]}>
          <SearchButton
            displayText={catalogTexts.FIND}
            leftIconComponent={null}
            rightIconComponent={Magnifier}
            customStyles={styles.pill}
            customInputStyles={styles.prompt}
          />
        </View>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {tiles.map((tile) => (
          <BuyCustomItem
            key={tile.id}
            tile={tile}
            onPress={() => openCustomListTile({ tile, merchant, lists, screenName })}
          />
        ))}
      </ScrollView>
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  section: { paddingTop: 8, paddingBottom: 12, backgroundColor: theme.surface },
  top: { ...Containers.rowBetweenCenter, gap: 8, marginHorizontal: 14 },
  words: { flex: 1, minWidth: 0 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  search: { height: 38 },
  pill: { minHeight: 38, height: 38, paddingLeft: 0, paddingRight: 0, borderRadius: 19 },
  prompt: { ...TextSize.note },
  magnifier: {
    ...Containers.columnCenterCenter,
    width: 38,
    height: 38,
    borderRadius: 19,
    backgroundColor: theme.primaryBase,
  },
  icon: { color: theme.colorBGTextHigh },
  tiles: { gap: 8, marginTop: 8, paddingHorizontal: 14 },
}));
