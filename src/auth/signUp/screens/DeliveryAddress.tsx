import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button, view_popup } from '@/analytics/events/popups';
import { complete_signup_step, fill_up_signup_step, submit_requirement } from '@/analytics/events/signIn';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { DeliveryAddressForms } from '@/auth/signUp/components/DeliveryAddressForms';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { SignUpHeader } from '@/auth/signUp/components/SignUpHeader';
import { SignUpModal } from '@/auth/signUp/components/SignUpModal';
import type { AddressFormHandle, AddressValues } from '@/auth/signUp/components/useDeliveryAddressForms';
import { tellNotSaved, useUpdateSurveyByMobile } from '@/auth/signUp/requests/useUpdateSurveyByMobile';
import { composeSignUpDeliveryAddressFormData, toWaitlistRecord } from '@/auth/signUp/rules/deliveryAddress';
import { getContactNumberInRecord } from '@/auth/signUp/rules/survey';
import { useSignUpDraft } from '@/auth/state/signUpDraft';
import { testIds } from '@/auth/testIds';
import { popUpNames, useCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { usePending } from '@/core/usePending';
import { parseJSONObjectString } from '@/core/values/json';
import { completionTexts } from '@/profile/completionTexts';
import { DisplayMap } from '@/profile/components/DisplayMap';
import { isPlaceServed, isPlaceStillServed } from '@/profile/requests/localityLists';
import { useCoverageCheck } from '@/profile/requests/useCoverageCheck';
import { useUpdateStoreByUsername } from '@/profile/requests/useUpdateStoreByUsername';
import { COMPLETE_PROFILE_ADDRESS_DETAILS, locationTexts } from '@/profile/rules/locationTexts';
import { stepCountProgress } from '@/profile/rules/profileUpgradeConstants';
import { composeStoreAddress, getUpdatedAddressDataObject } from '@/profile/rules/storeProfileUpgradeHelpers';
import { mapLocationSlice } from '@/profile/state/mapLocationSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { Toast } from '@/ui/overlays/Toast';

const current_screen_name = screenNames.DeliveryAddressActivity;
const { TITLE, SUBTITLE, NOTE, DROP_DOWN } = locationTexts.UNSERVICEABLE;
const { FORM, EDIT_PIN, CONTINUE_BUTTON } = testIds.DELIVERY_ADDRESS_SCREEN;
const { IS_MINIMAL_SIGNUP, SHOW_NEW_UNSERVICEABLE_WAITLIST } = envConfig;

/** Asks for the address of a new store, or of a store that is completing its profile. */
const DeliveryAddress = ({ route, navigation }: ScreenProps<'DeliveryAddress'>) => {
  const { record, isCompleteStoreProfile = false } = route.params;
  const mobileNumber = route.params.mobileNumber ?? getContactNumberInRecord(record);
  const fields = isCompleteStoreProfile ? COMPLETE_PROFILE_ADDRESS_DETAILS : locationTexts.DELIVERY_ADDRESS_DETAILS;
  const inputs = Object.keys(fields).sort((one, other) => fields[one]!.position - fields[other]!.position);
  const [values, changeValues] = useSignUpDraft<AddressValues>(`address of ${mobileNumber}`, (kept) => ({
    ...Object.fromEntries(inputs.map((key) => [key, String(Object(record)[key] ?? '')])),
    ...kept,
  }));
  const point = useSelector(mapLocationSlice.selectors.all);
  const hasCoordinates = Boolean(point.latitude && point.longitude);
  const [isMapReady, setMapReady] = useState(false);
  const { pending, waitFor } = usePending();
  const isLoading = pending !== '';
  const [isFindingPlaces, setFindingPlaces] = useState(false);
  /** The first required field that was empty when the owner pressed Continue. */
  const [missingField, setMissing] = useState<string>();
  const [isUnserviceable, setUnserviceable] = useState(false);
  const form = useRef<AddressFormHandle>(null);
  const findCluster = useCoverageCheck(current_screen_name, IS_MINIMAL_SIGNUP);
  /** The result of the last check: whether the service reaches the chosen places, and whether it reaches the pin. */
  const found = useRef({ isServed: true, isCovered: true });
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.SIGN_UP_ACTIVITY.DeliveryAddress,
    screenName: current_screen_name,
    startTimeToInteractionKey: storageKeys.TTI_START_DELIVERY_ADDRESS_SCREEN,
    shouldRemoveTTIKey: true,
  });

  const tellInFront = useTellInFront();
  const { callUpdateSurveyByMobile } = useUpdateSurveyByMobile({
    onCompleted: ({ form_data }) =>
      tellInFront(() => {
        if (!form_data) return Toast({ message: locationTexts.INVALID_SIGNUP_DETAILS });
        const { isServed, isCovered } = found.current;
        const placed = { ...record, ...parseJSONObjectString(form_data) };
        if (!isCovered && SHOW_NEW_UNSERVICEABLE_WAITLIST) {
          return navigation.navigate('UnServiceableWaitlist', {
            mobileNumber,
            record: toWaitlistRecord(placed, values),
          });
        }
        if (!isCovered || !isServed) return setUnserviceable(true);
        complete_signup_step({ parameters: { use_case: 'location_information', current_screen_name } });
        navigation.navigate('SelfSignupMethodsScreen', {
          mobileNumber: getContactNumberInRecord(placed) || mobileNumber,
          record: placed,
          timeStartTTI: getCurrentTime(),
        });
      }),
    onError: tellNotSaved,
  });

  const { callUpdateStoreByUsername } = useUpdateStoreByUsername({
    onCompleted: () =>
      tellInFront(() => {
        submit_requirement({ parameters: { use_case: useCases.StoreAddress, current_screen_name } });
        const { stepsCompleted = '' } = Object(record);
        const dataObject = {
          ...getUpdatedAddressDataObject({ ...record }, values),
          stepsCompleted: `${stepsCompleted} storeAdress`,
        };
        navigation.navigate('CompleteStoreProfile', { dataObject, ttiTimeStart: getCurrentTime() });
      }),
  });

  const reportStep = () =>
    fill_up_signup_step({
      parameters: {
        Source: 'sign_up',
        'Sign Up Step Number': '1',
        Store_category_id: record?.store_category_id ?? '',
        current_screen_name,
      },
    });

  const saveStore = () => {
    reportStep();
    const { city, home_details: homeDetails, landmark, locality, province } = values;
    const known: AddressValues = Object(record);
    const hasMoved = province !== known.province || city !== known.city || locality !== known.locality;
    // The form doesn't ask for the subdivision, so keep the stored one if the store hasn't moved.
    const subdivision = hasMoved ? '' : known.subdivision;
    return callUpdateStoreByUsername({
      address: composeStoreAddress({ ...values, subdivision }),
      city,
      homeDetails,
      landmark,
      subdivision,
      locality,
      province,
    });
  };

  const saveSignUp = async (currentSurveyRecord: NonNullable<typeof record>) => {
    const { province = '', city = '', barangay = '' } = values;
    const place = [province, city, barangay] as const;
    const isServed = IS_MINIMAL_SIGNUP || (await isPlaceServed(...place)) || (await isPlaceStillServed(...place));
    if (isServed === undefined) return Toast({ message: completionTexts.NOT_CHECKED });
    if (!isServed) {
      view_popup({ parameters: { popup_name: popUpNames.Unserviceable, cause: DROP_DOWN, current_screen_name } });
    }
    const clusterID = hasCoordinates ? await findCluster(point) : '';
    // If the pin couldn't be checked, save nothing, because the store may be outside the delivery area.
    if (clusterID === undefined && !IS_MINIMAL_SIGNUP) return;
    found.current = { isServed, isCovered: IS_MINIMAL_SIGNUP || !hasCoordinates || clusterID !== '' };
    reportStep();
    const formData = composeSignUpDeliveryAddressFormData({
      clusterID,
      currentSurveyRecord,
      deliveryAddressFormValues: values,
      ...point,
      hasLatitudeLongitude: hasCoordinates,
      isUserInCoverageArea: Boolean(clusterID),
    });
    await callUpdateSurveyByMobile({ formData, mobile: getContactNumberInRecord(formData) });
  };

  const onContinue = () => {
    const missing = inputs.find((key) => fields[key]?.isRequired && !values[key]?.trim());
    setMissing(missing);
    if (missing) return form.current?.turnTo(missing);
    if (!record) return Toast({ message: locationTexts.INVALID_SURVEY_RECORD });
    waitFor('save', () => (isCompleteStoreProfile ? saveStore() : saveSignUp(record)));
  };

  const editPin = () => {
    click_button({ parameters: { 'Button Name': locationTexts.MALI_ANG_PIN_EDIT, current_screen_name } });
    navigation.navigate('EditMapPin', { ...route.params, ...point, timeStartTTI: getCurrentTime() });
  };

  const change = (key: string) => (text: string) => changeValues({ [key]: text });
  return (
    <SignUpFrame
      step={isCompleteStoreProfile ? undefined : stepCountProgress.step3}
      screenName={current_screen_name}
      footer={
        <LargeButton
          label={appStrings.CONTINUE}
          onPress={onContinue}
          isLoading={isLoading || (isFindingPlaces && !values.province)}
          buttonTestID={CONTINUE_BUTTON}
        />
      }
    >
      <SignUpHeader title={locationTexts.STORE_ADDRESS} description={locationTexts.STORE_ADDRESS_HINT} />
      {hasCoordinates && (
        <View style={isCompleteStoreProfile && styles.map}>
          <DisplayMap
            // When the pin moves, the new key creates a new map, which loads the streets around the pin.
            key={`${point.latitude},${point.longitude}`}
            initialRegion={{ ...locationTexts.INITIAL_REGION, ...point }}
            userLocation={point}
            hasCoordinates
            isMapReady={isMapReady}
            onMapReady={() => setMapReady(true)}
          />
        </View>
      )}
      {/* A store that is completing its profile has a separate step for the pin. */}
      {!isCompleteStoreProfile && (
        <View style={styles.pin}>
          <ZTTextActionButton
            textButtonHeader={null}
            textButton={hasCoordinates ? locationTexts.MALI_ANG_PIN_EDIT : locationTexts.ADD_A_PIN}
            onPress={editPin}
            disabled={isLoading}
            testID={EDIT_PIN}
          />
        </View>
      )}
      <DeliveryAddressForms
        ref={form}
        inputs={inputs}
        values={values}
        changeValues={changeValues}
        onChangeText={change}
        onClearText={(key) => () => change(key)('')}
        hasCoordinates={hasCoordinates}
        userLocation={point}
        isMapReady={isMapReady}
        setIsLoading={setFindingPlaces}
        isLoading={isLoading}
        missingField={missingField}
        record={record}
        deliveryAddressFormId={FORM}
        isCompleteStoreProfile={isCompleteStoreProfile}
      />
      <SignUpModal
        isVisible={isUnserviceable}
        setVisibility={setUnserviceable}
        title={TITLE}
        subtitle={SUBTITLE}
        note={NOTE}
        illustration={illustrationNames.LOCATION}
        // Do nothing, so that the owner stays on this screen and can correct a wrong place.
        onCustomCloseModal={() => {}}
        screenName={current_screen_name}
      />
    </SignUpFrame>
  );
};

export default DeliveryAddress;

const styles = { map: { marginBottom: 16 }, pin: { marginBottom: 12 } };
