import { useState } from 'react';
import { click_button } from '@/analytics/events/popups';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { SignUpHeader } from '@/auth/signUp/components/SignUpHeader';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { completionTexts as texts } from '@/profile/completionTexts';
import { useUpdateStoreByUsername } from '@/profile/requests/useUpdateStoreByUsername';
import { isTaxNumber, taxNumberLength } from '@/profile/rules/isTaxNumber';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { LoadingModal } from '@/ui/modals/LoadingModal';

const current_screen_name = screenNames.AddGSTIN;

/** Asks for the store's tax number, and returns to the screen that needed it. */
const AddGSTIN = ({ route: { params }, navigation }: ScreenProps<'AddGSTIN'>) => {
  const [gstin, setGstin] = useState('');
  const [error, setError] = useState('');
  const tellInFront = useTellInFront();
  const { callUpdateStoreByUsername, loading } = useUpdateStoreByUsername({
    onCompleted: () =>
      tellInFront(() => {
        const { source = 'CSP' } = params;
        if (source === 'CSP') navigation.navigate('CompleteStoreProfile', {});
        else if (source === 'Upgrade') navigation.navigate('UpgradeProfile', {});
        else navigation.navigate('MyAccountDetails', { refreshKey: Date.now() });
      }),
  });
  const save = () => {
    if (!isTaxNumber(gstin)) return setError(texts.INVALID_GSTIN);
    click_button({ parameters: { button_name: ButtonNames.CONTINUE, current_screen_name } });
    callUpdateStoreByUsername({ gstin });
  };
  return (
    <SignUpFrame
      screenName={current_screen_name}
      footer={
        <LargeButton
          label={appStrings.CONTINUE}
          onPress={save}
          isDisabled={gstin.length !== taxNumberLength || error !== ''}
          buttonTestID="gstin-continue-btn"
        />
      }
    >
      <SignUpHeader title={texts.GSTIN} description={texts.GSTIN_DESCRIPTION} />
      <ZTTextInput
        label={texts.GSTIN}
        value={gstin}
        onChangeText={(text) => {
          setGstin(text);
          setError('');
        }}
        error={error}
        autoCapitalize="characters"
        maxLength={taxNumberLength}
        textInputID="gstin"
      />
      <LoadingModal show={loading} onCloseModal={navigation.goBack} />
    </SignUpFrame>
  );
};

export default AddGSTIN;
