import { type StyleProp, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/iconNames';
import { appStrings } from '@/core/appStrings';
import { SkeletonLoader } from '@/ui/components/SkeletonLoader';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useCoins } from '@/wallet/requests/useCoins';
import { texts } from '@/wallet/texts';
import { DisplayAmount } from './DisplayAmount';
import { openWallet } from './openWallet';

/** The store's coins in a small card, or the call to get some. */
export const WalletCard = ({ containerStyles }: { containerStyles?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  const { coins, hasFailed, load } = useCoins();
  const isUnknown = coins === undefined;
  const { color } = styles.more;
  const value = () => {
    if (isUnknown && hasFailed) return <Text style={styles.failed}>{texts.BALANCE_NOT_LOADED}</Text>;
    if (isUnknown) return <SkeletonLoader width={90} customContainerStyles={styles.loader} />;
    if (coins > 0) return <DisplayAmount amount={coins} intStyle={styles.amount} centStyle={styles.centavos} />;
    return (
      <View style={styles.row}>
        <Text style={styles.more}>{texts.TOP_UP_NOW}</Text>
        <FAIcon icon={iconNames.PLUS} size={14} color={color} />
      </View>
    );
  };
  return (
    <TouchableOpacity
      style={[styles.card, containerStyles]}
      onPress={isUnknown && hasFailed ? load : openWallet}
      accessibilityRole="button"
    >
      <View style={styles.row}>
        <ZTIcons icon={illustrationNames.BRIVO_WALLET} width={20} height={20} color={color} />
        <Text style={styles.label} numberOfLines={1}>
          {appStrings.TOKARA}
        </Text>
        {!isUnknown && coins > 0 && <FAIcon icon={iconNames.PLUS} size={12} color={color} />}
      </View>
      <View style={styles.value}>{value()}</View>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
  row: { ...Containers.rowStartCenter, gap: 6 },
  label: { ...Typography.regularText, flex: 1, fontSize: 13, lineHeight: 20, color: theme.textMid },
  value: { minHeight: 26, marginTop: 4, justifyContent: 'center' },
  loader: { height: 18 },
  amount: { ...Typography.boldText, fontSize: 17, lineHeight: 26, color: theme.textHigh },
  centavos: { fontSize: 12 },
  failed: { ...Typography.regularText, fontSize: 11, lineHeight: 16, color: theme.errorText },
  more: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.primaryBase },
}));
