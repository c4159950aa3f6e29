import { useEffect } from 'react';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime, setTTIStartTime } from '@/analytics/timing';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { useTheme } from '@/ui/theme/themeContext';
import { getBankResult, screenAfterBank } from '@/wallet/banks/rules/bankResults';

/** The result of linking a bank account, or of a top-up through the bank's page. */
const BankStates = ({ route: { params }, navigation }: ScreenProps<'BankStates'>) => {
  const { error = true, ttiTimeStart, topUpOption } = params;
  const { colorBGTextHigh } = useTheme();
  const result = getBankResult(params);

  useEffect(() => {
    callTTIEvent({
      current_screen_name: result.screenName,
      componentName: result.componentName,
      startTime: ttiTimeStart ?? 0,
      previousScreenName: screenHistory().previousScreen,
      ...(topUpOption && { topup_option: topUpOption }),
    });
  }, []);

  const openMethods = (open: 'navigate' | 'replace') =>
    navigation[open]('TokaraStack', {
      screen: 'BrivoWalletTopupMethods',
      params: { ttiTimeStart: getCurrentTime() },
    });
  const goOn = (isPrimary: boolean) => () => {
    switch (screenAfterBank(params, isPrimary)) {
      case 'back':
        return navigation.goBack();
      case 'topUpMethods':
        return openMethods('navigate');
      case 'topUpMethodsInstead':
        return openMethods('replace');
      case 'payment':
        setTTIStartTime({ key: storageKeys.TTI_START_PAYMENT_ACTIVITY });
        return navigation.navigate('PaymentDetailsStack', { screen: 'PaymentDetails' });
      default: {
        const isListOpen = navigation
          .getState()
          .routes.some(({ name }) => name === 'LinkBankAccount' || name === 'TokaraStack');
        const list = { fetchLinkedAccounts: true, ttiTimeStart: getCurrentTime() };
        return navigation[isListOpen ? 'navigate' : 'replace']('LinkBankAccount', list);
      }
    }
  };
  return (
    <ResultFrame
      screenName={result.screenName}
      category={result.category}
      onPressBack={navigation.goBack}
      image={error ? illustrationNames.FAILED : illustrationNames.SUCCESS}
      title={result.header}
      description={result.content}
      testID="bank-states"
      foot={
        <>
          <LargeButton
            label={result.primaryText}
            onPress={goOn(true)}
            rightIconComponent={
              result.showArrow && <FAIcon icon={iconNames.RIGHT_ARROW} size={16} color={colorBGTextHigh} />
            }
            buttonTestID={result.primaryButtonId ?? 'bank-states-primary'}
          />
          {result.secondaryText && <LargeButton isPlain label={result.secondaryText} onPress={goOn(false)} />}
        </>
      }
    />
  );
};

export default BankStates;
