import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { EarliestDelivery } from '@/catalog/components/pieces/EarliestDelivery';
import type { MerchantRecord } from '@/contract/records/merchant';
import { getEarliestDelDateByMerchantId } from '@/goods/rules/merchants/merchantHelpers';
import { clusterDeliveryInfoSlice } from '@/goods/state/clusterDeliveryInfoSlice';
import { createStyles } from '@/ui/theme/createStyles';

/** The first day on which the supplier can deliver. */
export const EarliestDeliveryDate = ({ merchant }: { merchant: MerchantRecord }) => {
  const styles = useStyles();
  const dates = useSelector(clusterDeliveryInfoSlice.selectors.earliestDeliveryDates);
  const known = getEarliestDelDateByMerchantId(merchant.id, dates)?.earliest_delivery_date;
  const date = known || merchant.earliest_delivery_day;
  if (!date) return null;
  return (
    <View style={styles.line}>
      <EarliestDelivery selectedDeliveryDate={date} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  line: { paddingHorizontal: 14, paddingBottom: 14, backgroundColor: theme.surface },
}));
