import { useEffect, useState } from 'react';
import { submit_requirement, view_requirement } from '@/analytics/events/signIn';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { SignUpHeader } from '@/auth/signUp/components/SignUpHeader';
import { useCases } from '@/contract/names/analyticsNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { useTellInFront } from '@/core/screenFocus';
import { completionTexts as texts } from '@/profile/completionTexts';
import { useUpdateStoreByUsername } from '@/profile/requests/useUpdateStoreByUsername';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { LoadingModal } from '@/ui/modals/LoadingModal';

const use_case = useCases.BusinessName;

const BusinessNameInputScreen = ({ route: { params }, navigation }: ScreenProps<'BusinessNameInputScreen'>) => {
  const [name, setName] = useState(() => String(keyValueStore.get(storageKeys.STORE_NAME)));
  useEffect(() => {
    callTTIEvent({
      startTime: params.ttiTimeStart ?? 0,
      componentName: ttiComponentNames.SIGN_UP_ACTIVITY.storeAddress2Form,
      current_screen_name: use_case,
      previousScreenName: screenHistory().previousScreen,
    });
    view_requirement({ parameters: { use_case } });
  }, []);
  const tellInFront = useTellInFront();
  const { callUpdateStoreByUsername, loading } = useUpdateStoreByUsername({
    isReloadProfile: true,
    onCompleted: () => {
      submit_requirement({ parameters: { use_case } });
      tellInFront(navigation.goBack);
    },
  });
  return (
    <SignUpFrame
      screenName={use_case}
      footer={
        <LargeButton
          label={appStrings.CONTINUE}
          onPress={() => callUpdateStoreByUsername({ name })}
          isDisabled={name === ''}
          buttonTestID="business-name-btn"
        />
      }
    >
      <SignUpHeader title={texts.BUSINESS_NAME} description={texts.WHAT_IS_ITS_NAME} />
      <ZTTextInput
        label={texts.BUSINESS_NAME}
        value={name}
        onChangeText={setName}
        placeholder={texts.BUSINESS_NAME_PLACEHOLDER}
        autoFocus
        submitBehavior="submit"
        textInputID="business-name"
      />
      <LoadingModal show={loading} onCloseModal={navigation.goBack} />
    </SignUpFrame>
  );
};

export default BusinessNameInputScreen;
