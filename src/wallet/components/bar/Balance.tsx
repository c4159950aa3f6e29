import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { sections } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { TextLink, TouchableOpacity } from '@/ui/buttons/pressables';
import { DisplayAmount } from '@/ui/components/DisplayAmount';
import { FAIcon } from '@/ui/icons/FAIcon';
import { BrivoWallet } from '@/ui/illustrations/BrivoWallet';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { openTopUp } from '@/wallet/components/openTopUp';
import { useCoins } from '@/wallet/requests/useCoins';
import { texts } from '@/wallet/texts';
import { useWalletTiming } from './useWalletTiming';

/** The store's coins, with a button to top up. */
export const Balance = () => {
  const styles = useStyles();
  const { coins, isLoaded, hasFailed, load } = useCoins();
  useWalletTiming(isLoaded, screenNames.MerchantSelection);

  const topUp = () => {
    click_button({
      parameters: {
        button_name: ButtonNames.TOKARA_TOPUP,
        current_screen_name: screenNames.MerchantSelection,
        section: sections.PAY,
      },
    });
    openTopUp();
  };
  const amount = () => {
    if (coins !== undefined) {
      return <DisplayAmount amount={coins} intStyle={styles.amount} centStyle={styles.centavos} />;
    }
    return hasFailed ? null : <SkeletonLoader width={110} />;
  };
  return (
    <View style={styles.row}>
      <View style={styles.balance}>
        <Text style={styles.label} numberOfLines={1}>
          {texts.BALANCE}
        </Text>
        <View style={styles.coins}>
          <BrivoWallet width={22} height={22} />
          {amount()}
        </View>
        {hasFailed && (
          <TextLink style={styles.failed} onPress={load} accessibilityRole="button">
            {coins === undefined ? texts.BALANCE_NOT_LOADED : texts.BALANCE_IS_OLD}
          </TextLink>
        )}
      </View>
      <TouchableOpacity style={styles.button} onPress={topUp} accessibilityRole="button">
        <FAIcon icon={iconNames.PLUS} size={16} color={styles.buttonLabel.color} />
        <Text style={styles.buttonLabel} numberOfLines={1} maxFontSizeMultiplier={1.2}>
          {appStrings.TOP_UP}
        </Text>
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    ...Containers.rowBetweenCenter,
    gap: 8,
    marginHorizontal: 14,
    paddingVertical: 8,
  },
  balance: { flex: 1, minWidth: 0 },
  label: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  coins: { ...Containers.rowStartCenter, gap: 8, minHeight: 32 },
  amount: { ...Typography.boldText, ...TextSize.header, flexShrink: 1, color: theme.textHigh },
  centavos: { fontSize: 14 },
  failed: { ...Typography.regularText, ...TextSize.note, color: theme.errorText },
  button: {
    ...Containers.rowCenterCenter,
    gap: 6,
    height: 44,
    marginRight: -8,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderRadius: 10,
    borderColor: theme.primaryBase,
  },
  buttonLabel: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 20, color: theme.primaryBase },
}));
