import { useRef, useState } from 'react';
import { View } from 'react-native';
import { click_button, view_popup } from '@/analytics/events/popups';
import { fill_up_store_category, submit_requirement } from '@/analytics/events/signIn';
import { getCurrentTime, setTTIStartTime } from '@/analytics/timing';
import type { SignUpRecord } from '@/auth/routes';
import { PersonalThanksModal } from '@/auth/signUp/components/PersonalThanksModal';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { SignUpHeader } from '@/auth/signUp/components/SignUpHeader';
import { StoreFormatDisplaySkeleton } from '@/auth/signUp/components/StoreFormatDisplaySkeleton';
import { StoreFormatTile } from '@/auth/signUp/components/StoreFormatTile';
import { useLocationStep } from '@/auth/signUp/components/useLocationStep';
import { useGetStoreFormat } from '@/auth/signUp/requests/useGetStoreFormat';
import { tellNotSaved, useUpdateSurveyByMobile } from '@/auth/signUp/requests/useUpdateSurveyByMobile';
import { signUpConstants } from '@/auth/signUp/rules/signUpConstants';
import { signUpFormOptions } from '@/auth/signUp/rules/signUpFormOptions';
import { isUnservedFormat, withStoreFormat } from '@/auth/signUp/rules/storeFormats';
import { getContactNumberInRecord } from '@/auth/signUp/rules/survey';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { popUpNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreFormat } from '@/contract/records/storeFormat';
import type { ScreenProps } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import { isNonEnglish } from '@/core/texts';
import { usePending } from '@/core/usePending';
import { getRegisterObject } from '@/core/values/storeRegistration';
import { readNetworkState } from '@/platform/device/network';
import { useUpdateStoreByUsername } from '@/profile/requests/useUpdateStoreByUsername';
import { stepCountProgress } from '@/profile/rules/profileUpgradeConstants';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { triggerBottomSheetViewState } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';

const current_screen_name = screenNames.SignUpFlow.StoreFormatDisplay;
const { INFORMATIONAL_FLOW, storeFormatIcons } = signUpFormOptions;

/** Asks for the type of business of a new store, or of a signed-in store that is completing its profile. */
const StoreFormatDisplay = ({ route, navigation }: ScreenProps<'StoreFormatDisplay'>) => {
  const { record: earlier, isCompleteStoreProfile = false, use_case } = route.params;
  const mobileNumber = route.params.mobileNumber ?? getContactNumberInRecord(earlier);
  const formats = useGetStoreFormat();
  /** The time at which the owner chose a type of business, in seconds since 1970. */
  const startTime = useRef<number>(undefined);
  const [chosenName, setChosenName] = useState(earlier?.store_format ?? '');
  const { pending, waitFor } = usePending();
  const [isThanksShown, setThanksShown] = useState(false);
  const { openLocationStep, isLocating, goOnWithout } = useLocationStep();

  const { callUpdateSurveyByMobile } = useUpdateSurveyByMobile({
    onError: tellNotSaved,
  });
  const { callUpdateStoreByUsername } = useUpdateStoreByUsername({
    isReloadProfile: true,
    onCompleted: () => submit_requirement({ parameters: { use_case, current_screen_name } }),
  });

  const save = async (format: StoreFormat, record: SignUpRecord, isAwaited: () => boolean) => {
    if (!(await readNetworkState()).isConnected) return Toast({ message: texts.RESTORE_INTERNET_CONNECTION });
    const { error } = isCompleteStoreProfile
      ? await callUpdateStoreByUsername({ storeFormat: record.store_format ?? '' })
      : await callUpdateSurveyByMobile({ formData: getRegisterObject(record), mobile: mobileNumber });
    if (error || !isAwaited()) return;
    if (isCompleteStoreProfile) return navigation.goBack();
    if (format.flow !== INFORMATIONAL_FLOW || envConfig.SKIP_INFORMATIONAL_FLOW) {
      return openLocationStep({ record, mobileNumber }, isAwaited);
    }
    navigation.navigate('InformationalFlow', { item: format, record, ttiTimeStart: startTime.current });
  };

  const handleItemPress = (format: StoreFormat) => {
    if (!isCompleteStoreProfile && !earlier) return Toast({ message: texts.INVALID_SIGN_UP_RECORD });
    setChosenName(format.name);
    fill_up_store_category({
      parameters: { store_category_id: String(format.fmcgStoreCategory ?? ''), current_screen_name },
    });
    setTTIStartTime({ key: storageKeys.TTI_START_DELIVERY_ADDRESS_SCREEN });
    const record = withStoreFormat(isCompleteStoreProfile ? {} : earlier, format);
    startTime.current = getCurrentTime();
    click_button({ parameters: { 'Button Name': 'Select Store Format', current_screen_name } });
    if (isUnservedFormat(format)) {
      view_popup({ parameters: { popup_name: popUpNames.PersonalThanks, current_screen_name } });
      return triggerBottomSheetViewState(() => setThanksShown(true), 500);
    }
    return waitFor(format.name, (isAwaited) => save(format, record, isAwaited));
  };

  return (
    <SignUpFrame step={isCompleteStoreProfile ? undefined : stepCountProgress.step2} screenName={current_screen_name}>
      <SignUpHeader title={texts.WHAT_BUSINESS} description={texts.CHOOSE_YOUR_BUSINESS} />
      <LoadedView loaded={formats} failedText={texts.STORE_FORMATS_FAILED} skeleton={<StoreFormatDisplaySkeleton />}>
        {({ response }) => (
          <View style={styles.grid}>
            {response?.map((format, position) => (
              <StoreFormatTile
                key={format.id}
                label={(!isNonEnglish() && signUpConstants.businessTypes[format.name]) || format.name}
                icon={storeFormatIcons[position] ?? 'store'}
                isChosen={format.name === chosenName}
                isBusy={pending === format.name}
                isDisabled={pending !== ''}
                onPress={() => handleItemPress(format)}
                testID={`store-format-${format.name}-${position}`}
              />
            ))}
          </View>
        )}
      </LoadedView>
      <LoadingModal show={isLocating} message={texts.FINDING_YOUR_STORE} onCloseModal={goOnWithout} />
      <PersonalThanksModal
        showNonServiceableModal={isThanksShown}
        setShowNonServiceableModal={setThanksShown}
        startTime={startTime.current}
        isCompleteStoreProfile={isCompleteStoreProfile}
      />
    </SignUpFrame>
  );
};

export default StoreFormatDisplay;

const styles = { grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } } as const;
