import { useEffect, useMemo, useRef } from 'react';
import { Text, View } from 'react-native';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { useFilteredHomeMerchants } from '@/catalog/components/merchants/useFilteredHomeMerchants';
import { getMerchants } from '@/catalog/requests/atStart';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MerchantRecord } from '@/contract/records/merchant';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { useShared } from '@/core/state/sharedContext';
import { parseJSONArrayString, toJSONStringify } from '@/core/values/json';
import { DataContext, useMerchantsStatus } from '@/goods/state/dataContext';
import { texts } from '@/home/texts';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { Merchant } from './Merchant';

/** The store's suppliers. Until they have loaded, this gives the suppliers that the phone has stored. */
const useKnownMerchants = () => {
  const merchants = useShared(DataContext, (context) => context.merchants);
  const status = useMerchantsStatus();
  const earlier = useMemo(() => parseJSONArrayString<MerchantRecord>(keyValueStore.get(envConfig.MERCHANTS)), []);
  useEffect(() => {
    if (status === 'loaded') keyValueStore.set(envConfig.MERCHANTS, toJSONStringify(merchants));
  }, [merchants, status]);
  return { merchants: status === 'loaded' ? merchants : earlier, status };
};

const places = ['1', '2', '3', '4'];

/** The store's suppliers, as tiles. Each row has space for four tiles. */
export const HomeMerchants = () => {
  const styles = useStyles();
  const { merchants, status } = useKnownMerchants();
  const { finalMerchants } = useFilteredHomeMerchants({ merchantsData: merchants });
  useViewComponentTTI({
    predicate: status === 'loaded' && merchants.length > 0,
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_MERCHANT_SELECTION_MERCHANTS,
    shouldRemoveTTIKey: true,
    screenName: screenNames.MerchantSelection,
    componentName: ttiComponentNames.MERCHANT_SELECTION.merchants,
  });
  const content = () => {
    if (merchants.length) {
      return finalMerchants.map((merchant, index) => (
        <Merchant key={merchant.id} merchant={merchant} index={index} testID={`home-merchant-${merchant.id}`} />
      ));
    }
    if (status === 'loading') {
      return places.map((place) => (
        <View key={place} style={styles.place}>
          <SkeletonLoader width={64} customContainerStyles={styles.logo} />
          <SkeletonLoader width={56} customContainerStyles={styles.name} />
        </View>
      ));
    }
    if (status === 'failed') {
      return (
        <View style={styles.notice}>
          <LoadFailed isSmall text={texts.SUPPLIERS_NOT_LOADED} onTryAgain={getMerchants} />
        </View>
      );
    }
    return <Text style={styles.none}>{texts.NO_SUPPLIERS}</Text>;
  };
  return (
    <View style={styles.section}>
      <Text style={styles.title} accessibilityRole="header">
        {texts.ORDER_FROM}
      </Text>
      <View style={styles.tiles}>{content()}</View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingTop: 16, paddingBottom: 16, backgroundColor: theme.surface },
  title: { ...Typography.boldText, ...TextSize.lead, marginHorizontal: 14, color: theme.textHigh },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginTop: 8, paddingHorizontal: 6 },
  place: { width: '25%', alignItems: 'center' },
  logo: { height: 64, borderRadius: 8 },
  name: { height: 12, marginTop: 8 },
  notice: { flex: 1 },
  none: { ...Typography.regularText, ...TextSize.text, paddingHorizontal: 8, color: theme.textMid },
}));
