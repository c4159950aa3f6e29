import { useCallback, useState } from 'react';
import { click_button } from '@/analytics/events/popups';
import type { Answer } from '@/auth/signUp/components/answer';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { SignUpHeader } from '@/auth/signUp/components/SignUpHeader';
import { StoreQuestions } from '@/auth/signUp/components/StoreQuestions';
import { hasAnswer } from '@/auth/signUp/rules/formatAnswers';
import { fromStoreInfo, toStoreInfo } from '@/auth/signUp/rules/storeQuestions';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { appStrings } from '@/core/appStrings';
import { useDraft } from '@/core/drafts';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { useTellInFront } from '@/core/screenFocus';
import { useUpdateStoreByUsername } from '@/profile/requests/useUpdateStoreByUsername';
import { requirementTexts as texts } from '@/profile/requirementTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { LoadingModal } from '@/ui/modals/LoadingModal';

const current_screen_name = screenNames.OtherInformationScreen;

/** Asks a signed-in owner what the store sells, and how the owner found the app. */
const OtherInformationScreen = ({ navigation }: ScreenProps<'OtherInformationScreen'>) => {
  const [answers, setAnswers] = useDraft('other information', () =>
    fromStoreInfo(keyValueStore.getJSONObject<StoreProfile>(storageKeys.STORE_PROFILE).additional_store_info),
  );
  const [known] = useState(answers);
  const onAnswer = useCallback(
    (id: string, answer: Answer) => setAnswers((before) => ({ ...before, [id]: answer })),
    [],
  );
  const tellInFront = useTellInFront();
  const { callUpdateStoreByUsername, loading } = useUpdateStoreByUsername({
    onCompleted: () =>
      tellInFront(() => navigation.navigate('UpgradeProfile', { message: texts.OTHER_INFORMATION_SAVED })),
  });
  const save = () => {
    click_button({ parameters: { button_name: ButtonNames.CONTINUE, current_screen_name } });
    callUpdateStoreByUsername({ additional_store_info: toStoreInfo(answers) });
  };
  return (
    <SignUpFrame
      screenName={current_screen_name}
      footer={
        <LargeButton
          label={appStrings.CONTINUE}
          onPress={save}
          isDisabled={!hasAnswer(answers)}
          buttonTestID="other-information-btn"
        />
      }
    >
      <SignUpHeader title={texts.OTHER_INFORMATION} description={texts.OTHER_INFORMATION_HINT} />
      <StoreQuestions known={known} onAnswer={onAnswer} />
      <LoadingModal show={loading} onCloseModal={navigation.goBack} />
    </SignUpFrame>
  );
};

export default OtherInformationScreen;
