import { Text } from 'react-native';
import { VoucherSource } from '@/contract/promotions';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { Voucher } from '@/vouchers/components/card/Voucher';
import { isVoucher } from '@/vouchers/rules/lists/entries';
import { texts } from '@/vouchers/texts';
import { EveryDayDealsEmptyView } from './EveryDayDealsEmptyView';
import { useSupplierDeals } from './useDeals';
import { useDealsReport } from './useDealsReport';

interface NearestDealsProps {
  merchantId: string;
  title: string;
  screenName: string;
  componentName: string;
  closeBottomSheet?: () => void;
}

/** The deals that a supplier's cart hasn't earned yet. */
export const NearestDeals = ({ merchantId, title, screenName, componentName, closeBottomSheet }: NearestDealsProps) => {
  const styles = useStyles();
  const { deals, count, status, loadedWith } = useSupplierDeals(merchantId, { source: VoucherSource.NEAREST });
  useDealsReport({ deals: status === 'loaded' && deals, countString: count, merchantId, screenName, componentName });
  return (
    <LoadedView loaded={loadedWith(deals.filter(isVoucher))} failedText={texts.DEALS_NOT_LOADED} style={styles.waiting}>
      {(vouchers) => (
        <ZTFlatList
          data={vouchers}
          style={styles.list}
          contentContainerStyle={styles.content}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <Voucher
              voucher={item}
              index={index}
              source={VoucherSource.NEAREST}
              screenName={screenName}
              closeBottomSheet={closeBottomSheet}
              customContainerStyle={styles.card}
            />
          )}
          ListHeaderComponent={<Text style={styles.title}>{title}</Text>}
          ListEmptyComponent={<EveryDayDealsEmptyView perSection subText={texts.NO_MORE_DEALS} />}
        />
      )}
    </LoadedView>
  );
};

const useStyles = createStyles((theme) => ({
  waiting: { flex: 1, padding: 14 },
  list: { flex: 1, paddingHorizontal: 14 },
  content: { paddingBottom: 24 },
  card: { marginTop: 8, width: '100%' },
  title: { ...Typography.regularText, ...TextSize.text, paddingVertical: 8, color: theme.textMid },
}));
