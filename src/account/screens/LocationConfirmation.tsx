import { useRef, useState } from 'react';
import { View } from 'react-native';
import { testIds } from '@/account/testIds';
import { click_button, view_popup } from '@/analytics/events/popups';
import { getCurrentTime, setTTIStartTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ImageText } from '@/auth/components/ImageText';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { popUpNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { dispatch } from '@/core/state/store';
import { askForLocation } from '@/platform/device/location';
import type { Point } from '@/platform/device/locationRequest';
import { storePoint, usePosition } from '@/profile/requests/usePosition';
import { locationTexts } from '@/profile/rules/locationTexts';
import { stepCountProgress } from '@/profile/rules/profileUpgradeConstants';
import { updateMapLocation } from '@/profile/state/mapLocationSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast } from '@/ui/overlays/Toast';

const current_screen_name = screenNames.LocationConfirmationActivity;
const ids = testIds.LOCATION_CONFIRMATION;
const newEnough = 5000;

/** Asks where the store is. If the owner allows it, the app uses the phone's position. */
const LocationConfirmation = ({ route, navigation }: ScreenProps<'LocationConfirmation'>) => {
  const { timeStartTTI, ...params } = route.params;
  const { record, isIncompleteStoreProfile, isLedraLocationConfirmation, ttiTimeStart } = params;
  const [isAsking, setAsking] = useState(false);
  const { locate, isLocating, goOnWithout } = usePosition();
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.SIGN_UP_ACTIVITY.LocationConfirmation,
    screenName: current_screen_name,
    startTime: ttiTimeStart ?? timeStartTTI,
  });

  const handleNavigateToDeliveryAddress = (isDenied: boolean, position?: Point) => {
    const point = storePoint(record, position);
    dispatch(updateMapLocation(point));
    setTTIStartTime({ key: storageKeys.TTI_START_DELIVERY_ADDRESS_SCREEN });
    if (!record && !isLedraLocationConfirmation) return Toast({ message: locationTexts.INVALID_STORE_DETAILS });
    if (isIncompleteStoreProfile) {
      return navigation.navigate('EditMapPin', { ...params, ...point, timeStartTTI: getCurrentTime(), isDenied });
    }
    const { latitude, longitude } = point;
    const place = { ...(latitude && { point_y: latitude }), ...(longitude && { point_x: longitude }) };
    navigation.navigate('DeliveryAddress', { ...params, record: { ...record, ...place } });
  };

  const onPositivePress = () => {
    click_button({ parameters: { 'Button Name': locationTexts.CHECK_LOCATION, current_screen_name } });
    setAsking(true);
    view_popup({ parameters: { popup_name: popUpNames.allowLocationAccess, current_screen_name } });
  };

  const getLocation = async () => {
    setAsking(false);
    const isGranted = await askForLocation();
    if (!isGranted) Toast({ message: locationTexts.LOCATION_PERMISSION_WAS_NOT_GRANTED, isShort: false });
    const position = isGranted ? await locate(newEnough) : undefined;
    if (navigation.isFocused()) handleNavigateToDeliveryAddress(!isGranted, position);
  };

  return (
    <SignUpFrame
      step={isIncompleteStoreProfile ? undefined : stepCountProgress.step3}
      screenName={current_screen_name}
      footer={
        <>
          <LargeButton label={locationTexts.CHECK_LOCATION} onPress={onPositivePress} buttonTestID={ids.FIND_BUTTON} />
          <LargeButton
            isPlain
            label={locationTexts.WALA_AKO_SA_TINDAHAN}
            onPress={() => handleNavigateToDeliveryAddress(false)}
            buttonTestID={ids.SKIP_BUTTON}
          />
        </>
      }
    >
      <View style={{ flexGrow: 1, justifyContent: 'center' }}>
        <ImageText
          heading={locationTexts.FIND_YOUR_STORE}
          getDescription={() => locationTexts.FIND_YOUR_STORE_HINT}
          renderImgComponent={() => <ZTIcons icon={illustrationNames.LOCATION} />}
        />
      </View>
      <Dialog
        isVisible={isAsking}
        onCloseModal={() => setAsking(false)}
        picture={<ZTIcons icon={illustrationNames.APP_PERMISSIONS} />}
        title={locationTexts.ALLOW_ZT_LOCATION_TITLE}
        message={locationTexts.ALLOW_ZT_LOCATION_SUBTITLE}
        primary={{
          label: locationTexts.ALLOW_LOCATION_ACCESS,
          onPress: getLocation,
          buttonTestID: ids.ALLOW_BUTTON,
        }}
        secondary={{ label: appStrings.NOT_NOW, onPress: () => setAsking(false) }}
      />
      <LoadingModal show={isLocating} message={locationTexts.LOCATING} onCloseModal={goOnWithout} />
    </SignUpFrame>
  );
};

export default LocationConfirmation;
