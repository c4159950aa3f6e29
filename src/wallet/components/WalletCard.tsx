import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { BalanceCard } from '@/credit/components/cards/BalanceCard';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useCoins } from '@/wallet/requests/useCoins';
import { texts } from '@/wallet/texts';
import { openWallet } from './openWallet';

/** A small card with the store's coins. If there are none, it invites the owner to top up. */
export const WalletCard = ({ containerStyles }: { containerStyles?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  const { coins, hasFailed, load } = useCoins();
  const isUnknown = coins === undefined;
  const hasCoins = !isUnknown && coins > 0;
  const { color } = styles.more;
  return (
    <BalanceCard
      icon={<ZTIcons icon={illustrationNames.BRIVO_WALLET} width={20} height={20} color={styles.wallet.color} />}
      label={appStrings.TOKARA}
      sign={hasCoins && <FAIcon icon={iconNames.PLUS} size={12} color={color} />}
      isLoading={isUnknown && !hasFailed}
      amount={hasCoins ? coins : undefined}
      onPress={isUnknown && hasFailed ? load : openWallet}
      containerStyles={containerStyles}
    >
      {isUnknown ? (
        <Text style={styles.failed}>{texts.BALANCE_NOT_LOADED}</Text>
      ) : (
        <>
          <Text style={styles.more}>{texts.TOP_UP_NOW}</Text>
          <FAIcon icon={iconNames.PLUS} size={14} color={color} />
        </>
      )}
    </BalanceCard>
  );
};

const useStyles = createStyles((theme) => ({
  failed: { ...Typography.regularText, ...TextSize.note, flexShrink: 1, color: theme.errorText },
  wallet: { color: theme.warningBase },
  more: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.primaryBase },
}));
