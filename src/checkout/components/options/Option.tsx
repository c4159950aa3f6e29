import { Text, TouchableOpacity, View } from 'react-native';
import type { PaymentOption } from '@/checkout/rules/orderPaymentConstants';
import { testIds } from '@/checkout/testIds';
import { RadioMark } from '@/ui/components/RadioMark';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface OptionProps {
  paymentOption: PaymentOption;
  selected?: Pick<PaymentOption, 'id' | 'title'>;
  onPress: (option: PaymentOption) => void;
}

/** One way to pay. */
export const Option = ({ paymentOption, selected, onPress }: OptionProps) => {
  const styles = useStyles();
  const { id, title, subtitle, FAIconName = '' } = paymentOption;
  const isSelected = selected?.id === id && selected.title === title;
  return (
    <TouchableOpacity
      style={[styles.card, isSelected && styles.chosen]}
      onPress={() => onPress(paymentOption)}
      activeOpacity={0.8}
      accessibilityRole="radio"
      aria-checked={isSelected}
      {...getID(testIds.PAYMENT_DETAILS_SCREEN.getOptionTestId(id))}
    >
      <View style={styles.plate}>
        <FAIcon icon={FAIconName} size={20} color={styles.title.color} />
      </View>
      <View style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      </View>
      <RadioMark isSelected={isSelected} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    ...Containers.rowStartCenter,
    gap: 12,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.borderTertiary,
  },
  // The wider edge takes its point from the padding, so that no word moves.
  chosen: { padding: 11, borderWidth: 2, borderColor: theme.primaryBase, backgroundColor: theme.primaryBG2Color },
  plate: {
    ...Containers.columnCenterCenter,
    width: 40,
    height: 40,
    borderRadius: 8,
    backgroundColor: theme.highlight,
  },
  words: { flex: 1 },
  title: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  subtitle: { ...Typography.regularText, fontSize: 13, lineHeight: 18, color: theme.textMid },
}));
