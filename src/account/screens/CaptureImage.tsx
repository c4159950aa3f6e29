import { useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CameraAccessDialog } from '@/account/components/CameraAccessDialog';
import { ImageUploader } from '@/account/components/ImageUploader';
import type { StoreDataObject } from '@/account/routes';
import { testIds } from '@/account/testIds';
import { fill_up_signup_step, submit_requirement, upload_photo, view_requirement } from '@/analytics/events/signIn';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { getStorePhoto } from '@/auth/state/signInMarks';
import { useCases } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { useTellInFront } from '@/core/screenFocus';
import { photoTexts } from '@/profile/photoTexts';
import { askToTakePhotos } from '@/profile/requests/askToTakePhotos';
import { type DownloadRecord, useUploadFile } from '@/profile/requests/useUploadFile';
import { completeProfileConstants, displayLabels } from '@/profile/rules/completeProfileConstants';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast } from '@/ui/overlays/Toast';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const current_screen_name = screenNames.SignUpActivity;
const use_case = useCases.StorePhoto;
/** Asks for a photo of the store. The owner can keep the current photo or take a new one. */
const CaptureImage = ({ route, navigation }: ScreenProps<'CaptureImage'>) => {
  const { dataObject = {}, ttiTimeStart } = route.params;
  const { photoObj, ...store } = dataObject;
  const { surface, colorBGTextHigh } = useTheme();
  const labels = displayLabels(store.retailer_type, Boolean(photoObj));
  const [isRefused, setRefused] = useState(false);
  const photo = photoObj?.uri || getStorePhoto();

  useEffect(() => {
    view_requirement({ parameters: { use_case, current_screen_name } });
  }, []);
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.SIGN_UP_ACTIVITY.captureImage,
    screenName: current_screen_name,
    startTime: ttiTimeStart,
  });

  const tellInFront = useTellInFront();
  const openStoreProfile = (record: StoreDataObject) =>
    tellInFront(() =>
      navigation.navigate('CompleteStoreProfile', { dataObject: record, ttiTimeStart: getCurrentTime() }),
    );

  const finish = ({ url = '' }: DownloadRecord) => {
    keyValueStore.set(storageKeys.STORE_PHOTO_PRESIGNED_URL, url);
    const completed = screenNames.CompleteStoreProfileActivity;
    fill_up_signup_step({
      parameters: {
        Source: 'checkout',
        'Sign Up Step Number': '2',
        Store_category_id: store.store_category_id ?? '',
        current_screen_name,
      },
    });
    upload_photo({ parameters: { 'upload status': true, current_screen_name: completed } });
    submit_requirement({ parameters: { use_case, current_screen_name } });
    openStoreProfile({ ...store, stepsCompleted: `${store.stepsCompleted ?? ''} photo` });
  };
  const { uploadFile, loading } = useUploadFile({
    onCompleted: finish,
    onFailed: () => Toast({ message: photoTexts.SOMETHING_WENT_WRONG }),
  });

  const takePhoto = async () => {
    if (await askToTakePhotos()) navigation.navigate('OpenCamera', route.params);
    else setRefused(true);
  };
  const goOn = () => (photoObj ? uploadFile(photoObj) : openStoreProfile(store));

  return (
    <SimpleTemplate
      screenName={current_screen_name}
      metaDataParam={{ 'Sign Up Step Number': '4' }}
      backgroundColor={surface}
      headerTitle={completeProfileConstants.SCREEN_TITLE}
      showCartButton={false}
    >
      <ScrollView contentContainerStyle={styles.content}>
        {labels && (
          <ZTPublicScreenHeader title={labels.title} subtitle={labels.description} customContainer={styles.labels} />
        )}
        <ImageUploader imageFileUri={photo} handleCameraLaunch={takePhoto} />
      </ScrollView>
      <View style={styles.footer}>
        <LargeButton
          label={photo ? appStrings.NEXT : appStrings.TAKE_PHOTO}
          iconComponent={!photo && <FAIcon icon={iconNames.CAMERA} size={20} color={colorBGTextHigh} />}
          onPress={photo ? goOn : takePhoto}
          buttonTestID={testIds.CAPTURE_IMAGE.BUTTON}
        />
      </View>
      <CameraAccessDialog isVisible={isRefused} onClose={() => setRefused(false)} />
      <LoadingModal show={loading} message={photoTexts.SENDING_PHOTO} onCloseModal={navigation.goBack} />
    </SimpleTemplate>
  );
};

export default CaptureImage;

const styles = {
  content: { flexGrow: 1, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 16 },
  labels: { paddingBottom: 16 },
  footer: { paddingHorizontal: 20, paddingVertical: 14 },
} as const;
