import { type ColorValue, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { getformattedRebate } from '@/core/values/money';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface RebateSummaryProps {
  label?: string;
  value?: number;
  showTokaraIcon?: boolean;
  customStyles?: StyleProp<ViewStyle>;
  /** The colour of the amount. */
  textColor?: ColorValue;
}

/** The money that an order gives back. */
export const RebateSummary = ({ label, value, showTokaraIcon, customStyles, textColor }: RebateSummaryProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.row, customStyles]}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, textColor ? { color: textColor } : null]}>
        {appStrings.PESOS}
        {getformattedRebate({ amount: value })}
      </Text>
      {showTokaraIcon && <ZTIcons icon={illustrationNames.ZT_COIN} width={18} height={18} iconStyle={styles.coin} />}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  coin: { marginBottom: 0 },
  row: { ...Containers.rowStartCenter, gap: 6 },
  label: { ...Typography.regularText, ...TextSize.text, flex: 1, color: theme.textMid },
  value: { ...Typography.semiBoldText, ...TextSize.text, color: theme.textColor },
}));
