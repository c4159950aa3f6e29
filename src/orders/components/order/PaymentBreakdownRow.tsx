import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { isNuro } from '@/core/settings/editions';
import { Separator } from '@/ui/components/Separator';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface PaymentBreakdownRowProps {
  label?: string;
  subText?: string;
  value?: ReactNode;
  /** The old value. It is crossed out. */
  previousValue?: string;
  /** If it is set, a wallet icon is shown beside the value. */
  icon?: string;
  /** True for the shop of the app's maker. Then the wallet icon comes after the value. */
  isZentaro?: boolean;
  tone?: 'good' | 'coins';
  showSeparator?: boolean;
  children?: ReactNode;
}

/** One line in the costs of an order. */
export const PaymentBreakdownRow = ({
  label = '',
  subText,
  value = 0,
  previousValue = '',
  icon,
  isZentaro = false,
  tone,
  showSeparator = false,
  children,
}: PaymentBreakdownRowProps) => {
  const styles = useStyles();
  return (
    <>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text style={styles.label}>{label}</Text>
          {subText ? <Text style={styles.subText}>{subText}</Text> : null}
        </View>
        <View style={icon ? [styles.withIcon, isZentaro && styles.iconBehind] : styles.values}>
          {icon && !isNuro() ? <ZTIcons icon={illustrationNames.BRI_VO_WALLET} width={15} height={15} /> : null}
          {!icon && previousValue ? <Text style={styles.previous}>{previousValue}</Text> : null}
          <Text style={[styles.value, tone && styles[tone]]}>{value}</Text>
        </View>
      </View>
      {children}
      {showSeparator && <Separator marginLeft={0} marginVertical={12} height={1} color={styles.line.borderColor} />}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowBetweenStart, gap: 12, paddingVertical: 5 },
  words: { flex: 1 },
  label: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  subText: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  values: { alignItems: 'flex-end' },
  withIcon: { ...Containers.rowEndCenter, gap: 6 },
  iconBehind: { flexDirection: 'row-reverse' },
  value: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  previous: {
    ...Typography.regularText,
    ...TextSize.note,
    color: theme.textDisabled,
    textDecorationLine: 'line-through',
  },
  good: { color: theme.accentText },
  coins: { color: theme.warningText },
  line: { borderColor: theme.borderTertiary },
}));
