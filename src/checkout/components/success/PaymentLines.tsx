import { Text, View } from 'react-native';
import type { OrderFigures } from '@/checkout/rules/orderFigures';
import { successTexts as texts } from '@/checkout/successTexts';
import { appStrings } from '@/core/appStrings';
import type { Screens } from '@/core/routes';
import { getFormattedPesos } from '@/core/values/money';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface LineProps {
  name: string;
  amount: number;
  isMain?: boolean;
}

const Line = ({ name, amount, isMain }: LineProps) => {
  const styles = useStyles();
  const [pesos, centavos] = getFormattedPesos(amount).split('.');
  return (
    <View style={styles.line}>
      <Text style={styles.name}>{name}</Text>
      <Text style={isMain ? styles.main : styles.amount}>
        {pesos}
        <Text style={isMain && styles.centavos}>.{centavos}</Text>
      </Text>
    </View>
  );
};

type Paid = Pick<Screens['OrderSuccess'], 'paymentConfiguration'>;

const wayToPay = ({ paymentConfiguration: { useTokara = 0, useCredits = 0 } = {} as never }: Paid) => {
  if (useTokara) return appStrings.BRIVO_WALLET;
  return useCredits ? appStrings.LEDRA : texts.PAID_BY_CARD;
};

/** Where the money of an order comes from: what is paid already, and what the rider gets. */
export const PaymentLines = ({ figures, ...paid }: Paid & { figures: OrderFigures }) => {
  const { total, taken, atTheDoor } = figures;
  if (!taken) return <Line name={texts.CASH_ON_DELIVERY} amount={atTheDoor} isMain />;
  return (
    <View>
      <Line name={wayToPay(paid)} amount={taken} />
      {atTheDoor > 0 && <Line name={texts.PAY_ON_DELIVERY} amount={atTheDoor} />}
      <Line name={appStrings.ORDER_TOTAL} amount={total} isMain />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  line: { ...Containers.rowBetweenCenter, gap: 12, minHeight: 28 },
  name: { ...Typography.regularText, flex: 1, fontSize: 13, lineHeight: 18, color: theme.textMid },
  amount: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 18, color: theme.textHigh },
  main: { ...Typography.boldText, fontSize: 17, lineHeight: 28, color: theme.textHigh },
  centavos: { fontSize: 11 },
}));
