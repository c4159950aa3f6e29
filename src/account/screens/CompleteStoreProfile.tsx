import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { AddGSTINModal } from '@/account/components/AddGSTINModal';
import { RequirementTile } from '@/account/components/RequirementTile';
import { view_popup } from '@/analytics/events/popups';
import { select_requirement } from '@/analytics/events/signIn';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime, setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { SignUpModal } from '@/auth/signUp/components/SignUpModal';
import { getStorePhoto } from '@/auth/state/signInMarks';
import { popUpNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore, useStoredRecord, useStoredValue } from '@/core/keyValueStore';
import { isNuro } from '@/core/settings/editions';
import { usePending } from '@/core/usePending';
import { toNumber } from '@/core/values/numbers';
import { completionTexts as texts } from '@/profile/completionTexts';
import { isPlaceStillServed } from '@/profile/requests/localityLists';
import { type CompletionStep, completionSteps, missingSteps } from '@/profile/rules/completion';
import { locationTexts } from '@/profile/rules/locationTexts';
import { isSourceEservice, streetIn } from '@/profile/rules/storeProfileUpgradeHelpers';
import { checkPermissionsIsGranted } from '@/services/permissions';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast } from '@/ui/overlays/Toast';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const current_screen_name = screenNames.CompleteStoreProfileActivity;
const { TITLE, SUBTITLE, NOTE, DROP_DOWN } = locationTexts.UNSERVICEABLE;
const { STORE_PROFILE, STORE_PHOTO_PRESIGNED_URL, GSTIN, SHOW_ADD_GSTIN_POPUP } = storageKeys;

/**
 * Collects the details that a store needs before its orders can be delivered. The owner then continues the order or
 * service that needed them.
 */
const CompleteStoreProfile = ({ route: { params }, navigation }: ScreenProps<'CompleteStoreProfile'>) => {
  const theme = useTheme();
  const styles = useStyles();
  // Keep the first parameters, because each step returns to this screen with different ones.
  const [{ dataObject, ttiTimeStart, source, service, ...order }] = useState(params);
  const store = useStoredRecord<StoreProfile>(STORE_PROFILE);
  useStoredValue(STORE_PHOTO_PRESIGNED_URL);
  const photo = getStorePhoto();
  const gstin = String(useStoredValue(GSTIN));
  const steps = completionSteps({ store, photo, gstin });
  const [missing] = missingSteps({ store, photo, gstin });
  const { pending, waitFor, leave } = usePending();
  const [isUnserved, setUnserved] = useState(false);
  const [isTaxNumberAsked, setTaxNumberAsked] = useState(false);

  const openStep = async ({ route, use_case }: Pick<CompletionStep, 'route' | 'use_case'>) => {
    select_requirement({ parameters: { current_screen_name, use_case } });
    const now = getCurrentTime();
    const known = {
      ...store,
      street: store.street || streetIn(store),
      photo,
      store_address: store.address,
      store_category_id: String(store.store_category_id ?? ''),
      cluster_id: String(store.cluster_id ?? ''),
    };
    switch (route) {
      case 'EditMapPin':
        return navigation.navigate(route, {
          record: known,
          use_case,
          isIncompleteStoreProfile: true,
          timeStartTTI: now,
          latitude: toNumber(store.point_y),
          longitude: toNumber(store.point_x),
          isDenied: !(await checkPermissionsIsGranted({
            android: 'ACCESS_FINE_LOCATION',
            ios: 'LOCATION_WHEN_IN_USE',
          })),
        });
      case 'LocationConfirmation':
        return navigation.navigate(route, { record: known, use_case, isIncompleteStoreProfile: true });
      case 'CaptureStoreImageConfirmationScreen':
        return navigation.navigate(route, {
          dataObject: known,
          use_case,
          isCompleteStoreProfile: true,
          ttiTimeStart: now,
        });
      case 'AddGSTIN':
        return navigation.navigate(route, { source: 'CSP' });
      case 'BusinessNameInputScreen':
        return navigation.navigate(route, { use_case, ttiTimeStart: now });
      default:
        navigation.navigate(route, { record: known, use_case, isCompleteStoreProfile: true });
    }
  };

  const goOn = () => {
    // If the order goes to a single supplier, the screen `OrderConfirm` is still open behind this screen, so go back to
    // it.
    if (order.merchantName !== undefined) return navigation.navigate('OrderConfirm', order);
    if (order.orderPayload) {
      setTTIStartTime({ key: storageKeys.TTI_START_CONFIRM_ORDER_ACTIVITY });
      return navigation.replace('OrderConfirm', order);
    }
    if (!isSourceEservice(source)) return navigation.goBack();
    navigation.navigate('LoadStack', { screen: 'CompleteProfileReactivation', params: { service } });
  };

  const onCompleteUpdateStoreProfile = () =>
    waitFor(texts.SAVING_DATA, async (isAwaited) => {
      callTTIEvent({
        componentName: ttiComponentNames.COMPLETE_STORE_PROFILE_ACTIVITY.completeStoreProfileAPI,
        merchantId: order.merchantId,
        // The screen of the last step gives the start time.
        startTime: params.ttiTimeStart,
        previousScreenName: screenHistory().previousScreen,
        screenName: current_screen_name,
      });
      const { province = '', city = '', locality = '' } = store;
      const isServed = await isPlaceStillServed(province, city, locality);
      if (!isAwaited()) return;
      if (isServed === undefined) return Toast({ message: texts.NOT_CHECKED });
      if (!isServed) {
        view_popup({ parameters: { popup_name: popUpNames.Unserviceable, cause: DROP_DOWN, current_screen_name } });
        return setUnserved(true);
      }
      keyValueStore.set(storageKeys.IS_DONE_COMPLETE_STORE_PROFILE, true);
      goOn();
    });
  const confirm = () => {
    const isAsked = isNuro() && !gstin && !keyValueStore.getBoolean(SHOW_ADD_GSTIN_POPUP);
    if (isAsked) setTaxNumberAsked(true);
    else onCompleteUpdateStoreProfile();
  };

  return (
    <SimpleTemplate
      headerTitle={appStrings.COMPLETE_YOUR_PROFILE}
      screenName={current_screen_name}
      showCartButton={false}
    >
      <Text style={styles.why}>{texts.WHY}</Text>
      <ScrollView style={styles.page} contentContainerStyle={styles.steps}>
        {steps.map((step) => (
          <RequirementTile
            key={step.heading}
            step={step}
            picture={step.route === 'CaptureStoreImageConfirmationScreen' ? photo : undefined}
            onPress={step.route === 'AddGSTIN' && step.isDone ? undefined : () => openStep(step)}
          />
        ))}
      </ScrollView>
      <ScreenFoot>
        {missing ? (
          <View style={styles.missing}>
            <FAIcon icon={missing.icon} size={18} color={theme.warningText} />
            <Text style={styles.missingText}>{missing.missing}</Text>
          </View>
        ) : null}
        <LargeButton
          label={appStrings.CONFIRM}
          onPress={confirm}
          isDisabled={missing !== undefined}
          buttonTestID="profile-confirm-btn"
        />
      </ScreenFoot>
      <AddGSTINModal
        showModal={isTaxNumberAsked}
        setShowModal={setTaxNumberAsked}
        screenName={current_screen_name}
        onAdd={() => openStep({ route: 'AddGSTIN' })}
        onPressHide={onCompleteUpdateStoreProfile}
      />
      <SignUpModal
        isVisible={isUnserved}
        setVisibility={setUnserved}
        title={TITLE}
        subtitle={SUBTITLE}
        note={NOTE}
        illustration={illustrationNames.LOCATION}
        eserveUnserviceable
        onCustomCloseModal={() => {}}
        onCustomNavigation={() => navigation.navigate('ProductHome')}
        screenName={current_screen_name}
      />
      <LoadingModal show={pending !== ''} message={pending} onCloseModal={leave} />
    </SimpleTemplate>
  );
};

export default CompleteStoreProfile;

const useStyles = createStyles((theme) => ({
  why: { ...Typography.regularText, ...TextSize.row, paddingHorizontal: 14, paddingBottom: 14, color: theme.textMid },
  page: { flex: 1, backgroundColor: theme.backgroundColor },
  steps: { gap: 8, padding: 14 },
  missing: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  missingText: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.warningText },
}));
