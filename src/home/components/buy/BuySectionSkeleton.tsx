import { memo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { isActive } from '@/account/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/account/state/storeServiceStatusesSlice';
import { BuySectionTop } from '@/catalog/components/buy/BuySectionTop';
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';
import { createStyles } from '@/ui/theme/createStyles';

const titleHeight = 25;
const rowHeight = 82;

/** Keeps the place of the goods while they load. Search works already. */
export const BuySectionSkeleton = memo(({ screenName }: { screenName: string }) => {
  const styles = useStyles();
  const { ORDERS } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const rows = Array.from({ length: isActive(ORDERS) ? 2 : 5 }, (_, row) => titleHeight + rowHeight * row);
  return (
    <View style={styles.section}>
      <BuySectionTop screenName={screenName} />
      <View style={styles.tiles}>
        <ZTContentLoader speed={0.8} height={titleHeight + rowHeight * rows.length}>
          <ZTRect x="0" y="0" width="80" height="13" rx="4" />
          <ZTRect x="92" y="0" width="80" height="13" rx="4" />
          {rows.map((top) => [
            <ZTRect key={`${top} left`} x="0" y={top} width="48%" height="70" rx="8" />,
            <ZTRect key={`${top} right`} x="52%" y={top} width="48%" height="70" rx="8" />,
          ])}
        </ZTContentLoader>
      </View>
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  section: { backgroundColor: theme.surface },
  tiles: { marginTop: 8, marginHorizontal: 14 },
}));
