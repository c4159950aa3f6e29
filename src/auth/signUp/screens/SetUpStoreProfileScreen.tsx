import { useCallback, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import type { SignUpRecord } from '@/auth/routes';
import type { Answer } from '@/auth/signUp/components/answer';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { SignUpHeader } from '@/auth/signUp/components/SignUpHeader';
import { SignUpMethods } from '@/auth/signUp/components/SignUpMethods';
import { StoreQuestions } from '@/auth/signUp/components/StoreQuestions';
import { tellNotSaved, useUpdateSurveyByMobile } from '@/auth/signUp/requests/useUpdateSurveyByMobile';
import type { Answers } from '@/auth/signUp/rules/formatAnswers';
import { toSignUpAnswers } from '@/auth/signUp/rules/storeQuestions';
import { getContactNumberInRecord } from '@/auth/signUp/rules/survey';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { parseJSONObjectString } from '@/core/values/json';
import { getRegisterObject } from '@/core/values/storeRegistration';
import { readNetworkState } from '@/platform/device/network';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';

const current_screen_name = screenNames.SetUpStoreProfileActivity;

/** Asks a new owner about the store, before the number is verified. The owner can skip all the questions. */
const SetUpStoreProfileScreen = ({ route: { params }, navigation }: ScreenProps<'SetUpStoreProfileScreen'>) => {
  const sheet = useRef<BottomSheet>(null);
  const [answers, setAnswers] = useState<Answers>({});
  const [isSaving, setSaving] = useState(false);
  const [saved, setSaved] = useState<SignUpRecord>();
  const onAnswer = useCallback(
    (id: string, answer: Answer) => setAnswers((before) => ({ ...before, [id]: answer })),
    [],
  );
  const { callUpdateSurveyByMobile } = useUpdateSurveyByMobile({
    onCompleted: ({ form_data }) => {
      setSaving(false);
      setSaved({ ...params.record, ...parseJSONObjectString(form_data) });
      showBottomSheetByRef(sheet);
    },
    onError: (failure) => {
      setSaving(false);
      tellNotSaved(failure);
    },
  });
  const save = async (given: Answers) => {
    const record = getRegisterObject({ ...params.record, ...toSignUpAnswers(given) }, true);
    setSaving(true);
    if ((await readNetworkState()).isConnected) {
      return callUpdateSurveyByMobile({ formData: record, mobile: getContactNumberInRecord(record) });
    }
    setSaving(false);
    Toast({ message: texts.RESTORE_INTERNET_CONNECTION });
  };
  return (
    <SignUpFrame
      screenName={current_screen_name}
      footer={
        <>
          <LargeButton label={appStrings.CONTINUE} onPress={() => save(answers)} buttonTestID="store-set-up-btn" />
          <LargeButton
            isPlain
            label={texts.SKIP_GAWIN_MAMAYA}
            onPress={() => save({})}
            buttonTestID="store-set-up-skip"
          />
        </>
      }
    >
      <SignUpHeader title={texts.SET_UP_STORE_title} description={texts.SET_UP_STORE_subtitle} />
      <StoreQuestions onAnswer={onAnswer} />
      <ZTBottomSheet ref={sheet}>
        <ScrollView contentContainerStyle={styles.methods}>
          {saved && (
            <SignUpMethods
              mobileNumber={getContactNumberInRecord(saved) ?? ''}
              record={saved}
              current_screen_name={current_screen_name}
            />
          )}
        </ScrollView>
      </ZTBottomSheet>
      <LoadingModal show={isSaving} onCloseModal={navigation.goBack} />
    </SignUpFrame>
  );
};

export default SetUpStoreProfileScreen;

const styles = { methods: { padding: 14 } } as const;
