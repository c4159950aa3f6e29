import type { ColorValue } from 'react-native';
import { RebateSummary } from '@/cart/components/checkout/RebateSummary';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { appStrings } from '@/core/appStrings';
import { isNuro } from '@/core/settings/editions';
import { getFormattedPesos } from '@/core/values/money';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** The total price of the goods. */
export const TotalPaymentItem = ({ amount = 0 }: { amount?: number }) => {
  const styles = useStyles();
  return (
    <KeyValueText
      keyText={appStrings.ORDER_SUBTOTAL}
      valueText={getFormattedPesos(amount)}
      keyStyles={styles.name}
      valueStyles={styles.subtotal}
    />
  );
};

interface ItemProps {
  title: string;
  value: string;
  /** The colour of the value. */
  textColor?: ColorValue;
}

export const Item = ({ title, value, textColor }: ItemProps) => (
  <KeyValueText keyText={title} valueText={value} valueStyles={textColor ? { color: textColor } : undefined} />
);

/** The coins that an order earns. */
export const Tokara = ({ title, value = 0 }: { title: string; value?: number }) => {
  const styles = useStyles();
  return <RebateSummary label={title} value={value} textColor={styles.earned.color} showTokaraIcon={!isNuro()} />;
};

const useStyles = createStyles((theme) => ({
  name: { ...Typography.boldText, fontSize: 15, lineHeight: 32, color: theme.textHigh },
  subtotal: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  earned: { color: theme.warningText },
}));
