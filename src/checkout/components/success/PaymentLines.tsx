import { Text, View } from 'react-native';
import { paymentTexts } from '@/checkout/paymentTexts';
import { successTexts as texts } from '@/checkout/successTexts';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import type { Screens } from '@/core/routes';
import { getFormattedPesos } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import type { OrderFigures } from '@/goods/rules/cart/orderFigures';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { CardFAQsEntry } from './CardFAQsEntry';

interface LineProps {
  name: string;
  amount: number;
  isMain?: boolean;
  icon?: string;
  note?: string | false;
}

const Line = ({ name, amount, isMain, icon, note }: LineProps) => {
  const styles = useStyles();
  const [pesos, centavos] = getFormattedPesos(amount).split('.');
  return (
    <View style={styles.line}>
      {icon && <FAIcon icon={icon} size={18} color={styles.name.color} />}
      <View style={styles.words}>
        <Text style={styles.name}>{name}</Text>
        {note ? <Text style={styles.note}>{note}</Text> : null}
      </View>
      <Text style={isMain ? styles.main : styles.amount}>
        {pesos}
        <Text style={isMain && styles.centavos}>.{centavos}</Text>
      </Text>
    </View>
  );
};

type Paid = Pick<Screens['OrderSuccess'], 'paymentConfiguration'>;

const wayToPay = ({ paymentConfiguration: paid }: Paid) => {
  if (paid?.useTokara) return appStrings.BRIVO_WALLET;
  return paid?.useCredits ? appStrings.LEDRA : texts.PAID_BY_CARD;
};

/** The sums of an order: the total, the part that is paid already, and the part that the rider collects. */
export const PaymentLines = ({ figures, ...paid }: Paid & { figures: OrderFigures }) => {
  const { deals, promo, fees, total, taken, paymentFee, charged, atTheDoor } = figures;
  const discount = sum([deals, promo]);
  const card = paid.paymentConfiguration?.creditCardInfo;
  return (
    <View style={styles.lines}>
      {discount > 0 && <Line name={texts.DISCOUNT} amount={-discount} />}
      {fees > 0 && <Line name={appStrings.DELIVERY_FEE} amount={fees} />}
      {taken > 0 && <Line name={appStrings.ORDER_TOTAL} amount={total} isMain />}
      {taken > 0 && (
        <Line
          name={wayToPay(paid)}
          amount={charged}
          icon={card ? iconNames.CREDIT_CARD : undefined}
          note={paymentFee > 0 && paymentTexts.WITH_FEE(getFormattedPesos(paymentFee))}
        />
      )}
      {card && <CardFAQsEntry />}
      {(atTheDoor > 0 || !taken) && (
        <Line name={taken ? paymentTexts.PAY_ON_DELIVERY : texts.CASH_ON_DELIVERY} amount={atTheDoor} isMain={!taken} />
      )}
    </View>
  );
};

const styles = { lines: { paddingVertical: 10 } };

const useStyles = createStyles((theme) => ({
  line: { ...Containers.rowBetweenCenter, gap: 12, minHeight: 26 },
  words: { flex: 1 },
  name: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  amount: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  main: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  centavos: { fontSize: 11 },
}));
