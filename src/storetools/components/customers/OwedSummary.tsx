import { Text, View } from 'react-native';
import { PesoText } from '@/catalog/components/price/PesoText';
import { getFormattedPesos } from '@/core/values/money';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { getID } from '@/ui/testIds';
import { useSukiStyles } from './sukiStyles';

interface OwedSummaryProps {
  label: string;
  labelID?: string;
  /** The debt in pesos. Missing while the debt is loading. */
  amount?: number;
  amountID: string;
}

/** A customer's debt, or the debt of all customers, in large figures. */
export const OwedSummary = ({ label, labelID, amount, amountID }: OwedSummaryProps) => {
  const styles = useSukiStyles();
  return (
    <View style={styles.summary}>
      <Text style={styles.summaryLabel} {...getID(labelID)}>
        {label}
      </Text>
      {amount === undefined ? (
        <SkeletonLoader width={120} />
      ) : (
        <View {...getID(amountID)}>
          <PesoText
            amount={getFormattedPesos(amount)}
            style={styles.summaryAmount}
            centavosStyle={styles.summaryCentavos}
          />
        </View>
      )}
    </View>
  );
};
