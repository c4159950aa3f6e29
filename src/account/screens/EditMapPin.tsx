import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { MyLocationButton } from '@/account/components/MyLocationButton';
import type { StoreDataObject } from '@/account/routes';
import { testIds } from '@/account/testIds';
import { click_button } from '@/analytics/events/popups';
import { fill_up_signup_step, submit_requirement } from '@/analytics/events/signIn';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { SignUpModal } from '@/auth/signUp/components/SignUpModal';
import { useCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { dispatch, read } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import type { Point } from '@/platform/device/locationRequest';
import type { MapHandle } from '@/platform/views/map';
import { DisplayMap } from '@/profile/components/DisplayMap';
import { useCoverageCheck } from '@/profile/requests/useCoverageCheck';
import { useLedraLocationUpdate } from '@/profile/requests/useLedraLocationUpdate';
import { usePosition } from '@/profile/requests/usePosition';
import { useUpdateStoreByUsername } from '@/profile/requests/useUpdateStoreByUsername';
import { locationTexts } from '@/profile/rules/locationTexts';
import { updateSavedStoreProfile } from '@/profile/rules/storedStore';
import { mapLocationSlice, updateMapLocation } from '@/profile/state/mapLocationSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast } from '@/ui/overlays/Toast';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const current_screen_name = screenNames.EditMapPinActivity;
const { TITLE, SUBTITLE, NOTE } = locationTexts.UNSERVICEABLE;
const newEnough = 10_000;
const closeUp = 20;

const firstPin = ({ latitude = 0, longitude = 0 }: Partial<Point>): Point => {
  const known = [{ latitude, longitude }, read(mapLocationSlice.selectors.all)];
  return known.find((point) => point.latitude && point.longitude) ?? locationTexts.INITIAL_REGION;
};

/** Asks the owner to put a pin on the store. */
const EditMapPin = ({ route, navigation }: ScreenProps<'EditMapPin'>) => {
  const { record, isIncompleteStoreProfile, isLedraLocationConfirmation, isDenied, timeStartTTI } = route.params;
  const styles = useStyles();
  const map = useRef<MapHandle>(null);
  const [pin, setPin] = useState(() => firstPin(route.params));
  const [start] = useState(pin);
  const [isMapReady, setMapReady] = useState(false);
  const [isUnserviceable, setUnserviceable] = useState(false);
  const clusterID = useRef('');
  const findCluster = useCoverageCheck(current_screen_name);
  const { pending, waitFor } = usePending();
  const { locate, isLocating, goOnWithout } = usePosition();
  const tellInFront = useTellInFront();
  useViewComponentTTI({
    predicate: isMapReady,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.SIGN_UP_ACTIVITY.EditMapPin,
    screenName: current_screen_name,
    startTime: timeStartTTI,
  });

  const openStoreProfile = (dataObject: StoreDataObject) =>
    tellInFront(() => navigation.navigate('CompleteStoreProfile', { dataObject, ttiTimeStart: getCurrentTime() }));

  const { callUpdateStoreByUsername } = useUpdateStoreByUsername({
    onCompleted: () => {
      submit_requirement({ parameters: { use_case: useCases.GPSLocation, current_screen_name } });
      updateSavedStoreProfile({ cluster_id: clusterID.current });
      openStoreProfile({ ...record, point_y: pin.latitude, point_x: pin.longitude, cluster_id: clusterID.current });
    },
  });
  const { updateStoreGPSLocation } = useLedraLocationUpdate({
    onCompleted: () => tellInFront(() => navigation.navigate('LedraUpgradeProfile')),
    onFailed: ({ message }) => Toast({ message }),
  });

  const handleMyLocation = async () => {
    click_button({ parameters: { 'Button Name': locationTexts.MY_LOCATION, current_screen_name } });
    const position = await locate(newEnough);
    if (!position) return;
    setPin(position);
    map.current?.moveTo(position, closeUp);
  };

  const saveLabel = isIncompleteStoreProfile ? locationTexts.CONFIRM_PIN : locationTexts.SAVE_PIN;
  const savePin = async (isAwaited: () => boolean) => {
    const cluster = await findCluster(pin);
    if (!isAwaited()) return;
    if (!cluster) return setUnserviceable(cluster === '');
    clusterID.current = cluster;
    if (isLedraLocationConfirmation) return updateStoreGPSLocation({ ...pin });
    fill_up_signup_step({
      parameters: { Source: 'checkout', current_screen_name: screenNames.CompleteStoreProfileActivity },
    });
    return callUpdateStoreByUsername({ pointX: String(pin.longitude), pointY: String(pin.latitude) });
  };
  const onSavePin = () => {
    click_button({ parameters: { 'Button Name': saveLabel, current_screen_name } });
    dispatch(updateMapLocation(pin));
    // Without `isIncompleteStoreProfile`, the owner is signing up. The address screen then checks the pin.
    if (!isIncompleteStoreProfile) return navigation.goBack();
    waitFor('pin', savePin);
  };

  const onCustomCloseModal = () => {
    if (isLedraLocationConfirmation) navigation.navigate('LedraUpgradeProfile');
    else openStoreProfile({ ...record });
  };

  return (
    <SimpleTemplate
      screenName={current_screen_name}
      backgroundColor={styles.ground.backgroundColor}
      showCartButton={false}
    >
      <View style={styles.words}>
        <Text style={styles.title} accessibilityRole="header">
          {locationTexts.FIND_STORE_ON_MAP_AND_PIN}
        </Text>
        <Text style={styles.hint}>{locationTexts.MOVE_THE_MAP}</Text>
      </View>
      <DisplayMap
        mapRef={map}
        initialRegion={{ ...locationTexts.INITIAL_REGION, ...start }}
        isMapReady={isMapReady}
        onMapReady={() => setMapReady(true)}
        onMove={setPin}
        hasCoordinates
        hasFakePin
        isFull
        myLocationComponent={() => !isDenied && <MyLocationButton onPress={handleMyLocation} />}
      />
      <View style={styles.footer}>
        <LargeButton
          label={saveLabel}
          onPress={onSavePin}
          // `INITIAL_REGION` isn't the store's position, so the owner must move the pin before saving it.
          isDisabled={pin === locationTexts.INITIAL_REGION}
          buttonTestID={testIds.EDIT_MAP_PIN.SAVE_BUTTON}
        />
      </View>
      <LoadingModal show={isLocating} onCloseModal={goOnWithout} />
      <LoadingModal show={pending !== ''} onCloseModal={navigation.goBack} />
      <SignUpModal
        isVisible={isUnserviceable}
        setVisibility={setUnserviceable}
        title={TITLE}
        subtitle={SUBTITLE}
        note={NOTE}
        illustration={illustrationNames.LOCATION}
        eserveUnserviceable
        onCustomCloseModal={onCustomCloseModal}
        onCustomNavigation={() => navigation.navigate('ProductHome')}
        screenName={current_screen_name}
      />
    </SimpleTemplate>
  );
};

export default EditMapPin;

const useStyles = createStyles((theme) => ({
  ground: { backgroundColor: theme.surface },
  words: { paddingHorizontal: 20, paddingBottom: 14 },
  title: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  hint: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  footer: { paddingHorizontal: 20, paddingVertical: 14 },
}));
