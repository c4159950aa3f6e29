import { useState } from 'react';
import { type StyleProp, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { accountScreenOptionsSlice } from '@/account/state/accountScreenOptionsSlice';
import { iconNames } from '@/contract/iconNames';
import { appStrings } from '@/core/appStrings';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import { navigateToLoanCenter } from '@/credit/components/navigateToLoanCenter';
import { getLedraAmounts } from '@/credit/rules/creditLines';
import { useCreditServicesSelector } from '@/credit/state/creditServicesSlice';
import { getLedraHeaders } from '@/eservices/rules/nudges';
import { SkeletonLoader } from '@/ui/components/SkeletonLoader';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { DisplayAmount } from '@/wallet/components/DisplayAmount';
import { LedraNotAvailableModal } from './LedraNotAvailableModal';

interface KalyoCardProps {
  containerStyles?: StyleProp<ViewStyle>;
  /** Store credit isn't offered where the card is shown. */
  showNotAvailable?: boolean;
}

/** What is left of the credit line for services, or why it can't be used. */
export const KalyoCard = ({ containerStyles, showNotAvailable = false }: KalyoCardProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const [isExplained, setExplained] = useState(false);
  const { is_kyc_done, unpaid_credit_info_balance } = useSelector(accountScreenOptionsSlice.selectors.all);
  const { creditServices, fetchingLimits } = useCreditServicesSelector();
  const { duriduResult, duriduLimit } = getLedraAmounts(creditServices);

  const hasUnpaidBills = toNumber(unpaid_credit_info_balance) > 0;
  const isEnabled = Boolean(is_kyc_done) && toBoolean(duriduResult.is_enabled);
  const { summartText, kalyoColor, isKalyoTextDisabled } = getLedraHeaders({
    ...{ hasOverDueAmount: hasUnpaidBills, isEnabled, showNotAvailable, appTheme: theme },
  });
  const canUse = isEnabled && duriduLimit > 0 && !hasUnpaidBills;
  const color = kalyoColor || theme.textHigh;

  const summary = () => {
    if (fetchingLimits) return <SkeletonLoader width={90} customContainerStyles={styles.loader} />;
    if (!summartText) {
      return <DisplayAmount amount={duriduLimit} intStyle={styles.amount} centStyle={styles.centavos} />;
    }
    return (
      <View style={styles.row}>
        <Text style={[styles.words, { color }]}>{summartText}</Text>
        {!showNotAvailable && <FAIcon icon={iconNames.RIGHT_ARROW} size={12} color={color} />}
      </View>
    );
  };
  return (
    <>
      <TouchableOpacity
        style={[styles.card, containerStyles]}
        onPress={() => (showNotAvailable ? setExplained(true) : navigateToLoanCenter())}
        accessibilityRole="button"
      >
        <View style={styles.row}>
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
          <Text style={[styles.label, isKalyoTextDisabled && styles.off]} numberOfLines={1}>
            {appStrings.KALYO_PLUS}
          </Text>
          {(showNotAvailable || fetchingLimits || canUse) && (
            <FAIcon
              icon={showNotAvailable ? iconNames.CIRCLE_INFO : iconNames.RIGHT_ARROW}
              size={12}
              color={theme.textMid}
            />
          )}
        </View>
        <View style={styles.value}>{summary()}</View>
      </TouchableOpacity>
      {isExplained && <LedraNotAvailableModal showTopUpModal setShowTopUpModal={setExplained} />}
    </>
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
  badge: { position: 'absolute', top: -4, right: -4 },
  label: { ...Typography.regularText, flex: 1, fontSize: 13, lineHeight: 20, color: theme.textMid },
  off: { color: theme.textDisabledNew },
  value: { minHeight: 26, marginTop: 4, justifyContent: 'center' },
  loader: { height: 18 },
  amount: { ...Typography.boldText, fontSize: 17, lineHeight: 26, color: theme.textHigh },
  centavos: { fontSize: 12 },
  words: { ...Typography.boldText, flexShrink: 1, fontSize: 14, lineHeight: 20 },
}));
