import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { texts } from '@/catalog/shelfTexts';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import { amountRoundedDownWithCommas, getPadEndDecimals } from '@/core/values/money';
import { creditOffer } from '@/credit/rules/creditOffer';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { useLoadedCoins } from '@/profile/requests/useLoadedCoins';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const Balance = ({ icon, name, amount = 0 }: { icon: ReactNode; name: string; amount?: unknown }) => {
  const styles = useStyles();
  const [whole, centavos] = amountRoundedDownWithCommas({ amount });
  return (
    <View style={styles.balance}>
      {icon}
      <View>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.amount}>
          {appStrings.PESOS}
          {whole}
          <Text style={styles.centavos}>.{getPadEndDecimals(centavos)}</Text>
        </Text>
      </View>
    </View>
  );
};

/** The ways to pay for the order: the wallet, and store credit if the store has any. */
export const WaysToPay = ({ merchant }: { merchant: MerchantRecord }) => {
  const styles = useStyles();
  const points = useLoadedCoins();
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  const credit = creditOffer({ creditServices, creditServiceKey: merchant.credit_service_key, amount: 0 });
  if (points === undefined && !credit) return null;
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{texts.MAAARI_MO_PANG_GAMITIN_ANG}</Text>
      <View style={styles.row}>
        {points === undefined ? null : (
          <Balance
            icon={<ZTIcons icon={illustrationNames.BRI_VO_WALLET} width={20} height={20} />}
            name={appStrings.WALLET}
            amount={points}
          />
        )}
        {credit && !credit.isBlocked ? (
          <Balance
            icon={<ZTIcons icon={illustrationNames.LEDRA_ICON} width={30} height={30} />}
            name={credit.dailyLimitInfo.hasDailyLimit ? texts.CREDIT_TODAY : appStrings.LEDRA}
            amount={credit.regularOption.ledraAmount}
          />
        ) : null}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  title: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  row: { flexDirection: 'row', gap: 16 },
  balance: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  amount: { ...Typography.boldText, fontSize: 15, lineHeight: 20, color: theme.textHigh },
  centavos: { ...Typography.boldText, fontSize: 10, color: theme.textHigh },
}));
