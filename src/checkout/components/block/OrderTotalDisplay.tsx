import { Text, View } from 'react-native';
import { getFormattedAmount } from '@/checkout/rules/payment/paymentAmounts';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface OrderTotalDisplayProps {
  amount?: number;
  merchantImage?: string;
  /** Adds a box around the sum, for use in sheets. */
  isBottomSheet?: boolean;
}

/** The sum to pay to a supplier. */
export const OrderTotalDisplay = ({
  amount = 0,
  merchantImage = '',
  isBottomSheet = false,
}: OrderTotalDisplayProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.line, isBottomSheet && styles.box]}>
      {merchantImage ? (
        <ZTImage source={{ uri: merchantImage }} customStyles={styles.logo} />
      ) : (
        <FAIcon icon={iconNames.CART_SHOPPING} size={24} color={styles.label.color} />
      )}
      <Text style={styles.label}>{appStrings.ORDER_SUBTOTAL}</Text>
      <Text style={styles.amount}>{getFormattedAmount(amount)}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  line: { ...Containers.rowStartCenter, gap: 12 },
  box: { marginHorizontal: 14, padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  logo: { width: 32, height: 32, borderRadius: 8 },
  label: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  amount: { ...Typography.boldText, fontSize: 16, lineHeight: 24, color: theme.textHigh },
}));
