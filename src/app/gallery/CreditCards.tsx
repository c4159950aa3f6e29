import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { LedraServiceTypes } from '@/contract/credit';
import { dispatch, read } from '@/core/state/store';
import { KalyoCard } from '@/credit/components/cards/KalyoCard';
import { LedraWallet } from '@/credit/components/cards/LedraWallet';
import { Rimbo } from '@/credit/components/cards/Rimbo';
import { RimboLDBLockedError } from '@/credit/components/cards/RimboLDBLockedError';
import { PoweredByBrivo } from '@/credit/components/PoweredByBrivo';
import { addCreditServices, creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { accountScreenOptionsSlice, updateAccountOptions } from '@/profile/state/accountScreenOptionsSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

const line = { type: LedraServiceTypes.SERVICE_GROUP, type_id: 2, is_enabled: 1, available_limit: '1234.56' } as const;
const own = { isEnabled: true, isVudarurEnabled: true, isDuriduEnabled: true, vudarur: 6500, duridu: 1234.567 };

export const CreditCards = () => {
  const { textHigh } = useTheme();
  const [isLocked, setLocked] = useState(false);
  useEffect(() => {
    const options = read(accountScreenOptionsSlice.selectors.all);
    const lines = read(creditServicesSlice.selectors.all);
    dispatch(updateAccountOptions({ is_kyc_done: 1, unpaid_credit_info_balance: 0 }));
    dispatch(addCreditServices({ creditServices: [line], areLinesKnown: true }));
    return () => {
      dispatch(updateAccountOptions(options));
      dispatch(addCreditServices(lines));
    };
  }, []);
  return (
    <>
      <Sample name="LedraWallet">
        <LedraWallet ledraConfig={own} billsInfo={{ billsAmount: 1250 }} />
        <LedraWallet ledraConfig={own} billsInfo={{ billsAmount: 12250.5, hasOverDueBills: true }} />
        <LedraWallet />
        <LedraWallet loading />
      </Sample>
      <Sample name="KalyoCard">
        <KalyoCard />
        <KalyoCard showNotAvailable />
      </Sample>
      <Sample name="Rimbo, RimboLDBLockedError">
        <Rimbo cashLoanInfo={{ max_amount: 5000 }} />
        <Rimbo
          showTag
          title="Cash para sa supplier"
          imageSize={28}
          cashLoanInfo={{ max_amount: 20000 }}
          renderTag={(text) => <Text style={{ color: textHigh }}>{text}</Text>}
        />
        <LargeButton isPlain label="RimboLDBLockedError" onPress={() => setLocked(true)} />
        <RimboLDBLockedError
          isVisible={isLocked}
          screenName="gallery"
          onPressPrimaryButton={() => setLocked(false)}
          onPressSecondaryButton={() => setLocked(false)}
        />
      </Sample>
      <PoweredByBrivo />
    </>
  );
};
