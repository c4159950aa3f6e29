import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useEffectEvent } from 'use-effect-event';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { navigate } from '@/core/navigation';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { isEmpty } from '@/core/values/isEmpty';
import { getFormattedPesos } from '@/core/values/money';
import { Rimbo } from '@/credit/components/cards/Rimbo';
import { RimboLDBLockedError } from '@/credit/components/cards/RimboLDBLockedError';
import { useCashLoan } from '@/credit/requests/useCashLoan';
import { getStoreCreditDetails } from '@/credit/rules/creditStanding';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { accountScreenOptionsSlice } from '@/profile/state/accountScreenOptionsSlice';
import { getRimboEntry } from '@/suppliers/rules/cashLoanOffer';
import { supplierTexts as texts } from '@/suppliers/texts';
import { createStyles } from '@/ui/theme/createStyles';
import { hadCashLoan, openCashLoan } from './openCashLoan';

/** The row that opens the cash loan, for lists of suppliers. `entry` is undefined if the store isn't offered a loan. */
export const useCashLoanEntry = (current_screen_name: string, containerStyles?: StyleProp<ViewStyle>) => {
  const styles = useStyles();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  const hasUnpaidBills = !isEmpty(useSelector(accountScreenOptionsSlice.selectors.unpaid_credit_info_balance));
  const [isLocked, setLocked] = useState(false);
  const { configuration, isOutboundError, getCashLoanConfiguration } = useCashLoan();
  const load = useEffectEvent(getCashLoanConfiguration);
  useEffect(() => load(), []);

  const rimbo = getRimboEntry({ configuration, creditServices, details: getStoreCreditDetails() });
  const isShown = rimbo.isShown && !isFeatureEnabled(flags, featureFlagKeys.IS_LUNARO_STORE_ENABLED);
  const onPress = () => {
    if (hasUnpaidBills && hadCashLoan()) return setLocked(true);
    openCashLoan();
    click_button({
      parameters: { ButtonName: ButtonNames.RIMBO, button_name: ButtonNames.RIMBO, current_screen_name },
    });
  };
  const close = () => setLocked(false);
  const entry = isShown ? (
    <>
      <Rimbo
        cashLoanInfo={configuration}
        title={hasUnpaidBills ? texts.USE_CASH_LATER : texts.OR_GET_CASH_UP_TO(getFormattedPesos(rimbo.amount, false))}
        onPress={onPress}
        containerStyles={containerStyles}
        textStyles={hasUnpaidBills && styles.blocked}
      />
      <RimboLDBLockedError
        isVisible={isLocked}
        screenName={current_screen_name}
        onPressPrimaryButton={() => {
          close();
          navigate('MyLedraStack', { screen: 'MyLedraDashBoard' });
        }}
        onPressSecondaryButton={close}
      />
    </>
  ) : undefined;
  return { entry, isOutboundError };
};

const useStyles = createStyles((theme) => ({ blocked: { color: theme.textDisabled } }));
