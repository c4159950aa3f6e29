import { useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import { navigateToLoanCenter } from '@/credit/components/navigateToLoanCenter';
import { getLedraAmounts } from '@/credit/rules/creditLines';
import { getStoreCreditDetails } from '@/credit/rules/creditStanding';
import { useCreditServicesSelector } from '@/credit/state/creditServicesSlice';
import { accountScreenOptionsSlice } from '@/profile/state/accountScreenOptionsSlice';
import { getLedraHeaders } from '@/rewards/rules/nudges';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';
import { BalanceCard } from './BalanceCard';
import { LedraNotAvailableModal } from './LedraNotAvailableModal';

interface KalyoCardProps {
  containerStyles?: StyleProp<ViewStyle>;
  /** True on screens where store credit can't be used. */
  showNotAvailable?: boolean;
}

/** How much is left of the credit line for services, or why the owner can't use it. */
export const KalyoCard = ({ containerStyles, showNotAvailable = false }: KalyoCardProps) => {
  const theme = useTheme();
  const [isExplained, setExplained] = useState(false);
  const { is_kyc_done, unpaid_credit_info_balance } = useSelector(accountScreenOptionsSlice.selectors.all);
  const { creditServices, fetchingLimits, areLinesKnown } = useCreditServicesSelector();
  const { duriduResult, duriduLimit } = getLedraAmounts(creditServices);

  const hasUnpaidBills = toNumber(unpaid_credit_info_balance) > 0;
  const isEnabled = Boolean(is_kyc_done) && toBoolean(duriduResult.is_enabled);
  const { summartText, kalyoColor, isKalyoTextDisabled } = getLedraHeaders({
    hasOverDueAmount: hasUnpaidBills,
    isEnabled,
    showNotAvailable,
    appTheme: theme,
  });
  // Show "–" until the app knows the credit lines. Otherwise, a store with credit could see an advertisement for it.
  const areKnown = areLinesKnown || creditServices.length > 0;
  const isKnown = showNotAvailable || areKnown || (getStoreCreditDetails().is_kyc_done ?? 1) <= 0;
  const canUse = isEnabled && duriduLimit > 0 && !hasUnpaidBills;
  const color = (isKnown && kalyoColor) || theme.textHigh;

  return (
    <>
      <BalanceCard
        icon={
          <View>
            <ZTIcons
              icon={illustrationNames.LEDRA_ICON}
              width={20}
              height={20}
              color={isKalyoTextDisabled ? theme.textDisabledNew : undefined}
            />
            {hasUnpaidBills && !showNotAvailable && (
              <FAIcon icon={iconNames.EXCLAMATION_CIRCLE} size={11} color={theme.negativeBase} style={styles.badge} />
            )}
          </View>
        }
        label={appStrings.KALYO_PLUS}
        isLabelPale={isKalyoTextDisabled}
        sign={
          (showNotAvailable || fetchingLimits || canUse || !isKnown) && (
            <FAIcon
              icon={showNotAvailable ? iconNames.CIRCLE_INFO : iconNames.RIGHT_ARROW}
              size={12}
              color={theme.textMid}
            />
          )
        }
        isLoading={fetchingLimits}
        amount={summartText || !isKnown ? undefined : duriduLimit}
        onPress={() => (showNotAvailable ? setExplained(true) : navigateToLoanCenter())}
        containerStyles={containerStyles}
      >
        <Text style={[styles.words, { color }]}>{isKnown ? summartText : '–'}</Text>
        {isKnown && !showNotAvailable && <FAIcon icon={iconNames.RIGHT_ARROW} size={12} color={color} />}
      </BalanceCard>
      {isExplained && <LedraNotAvailableModal showTopUpModal setShowTopUpModal={setExplained} />}
    </>
  );
};

const styles = {
  badge: { position: 'absolute', top: -4, right: -4 },
  words: { ...Typography.boldText, flexShrink: 1, fontSize: 14, lineHeight: 20 },
} as const;
