import { useEffect } from 'react';
import { View } from 'react-native';
import { getCurrentTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { useSingleEnd } from '@/core/screenFocus';
import { photoTexts as texts } from '@/profile/photoTexts';
import { useUploadFile } from '@/profile/requests/useUploadFile';
import { Loader } from '@/ui/loaders/Loader';
import { Toast } from '@/ui/overlays/Toast';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

/** Sends the photo that was just taken, and returns to the screen that asked for it. */
const FileUpload = ({ route: { params }, navigation }: ScreenProps<'FileUpload'>) => {
  const { dataObject = {}, isCompleteStoreProfile, isLedraFlow } = params;
  const { photoObj } = dataObject;
  const end = useSingleEnd();
  const { uploadFile, loading } = useUploadFile({
    onCompleted: ({ url = '' }) => {
      keyValueStore.set(storageKeys.STORE_PHOTO_PRESIGNED_URL, url);
      end(() => {
        const message = texts.SUBMITTED_BUSINESS_PHOTO;
        if (isCompleteStoreProfile) {
          navigation.navigate('CompleteStoreProfile', { dataObject, ttiTimeStart: getCurrentTime() });
        } else if (isLedraFlow) navigation.navigate('LedraUpgradeProfile', { isLedraFlow, message });
        else navigation.navigate('UpgradeProfile', { message });
      });
    },
    onFailed: () => {
      Toast({ message: texts.SOMETHING_WENT_WRONG });
      end(navigation.goBack);
    },
  });
  useEffect(() => {
    uploadFile(photoObj);
  }, [photoObj]);
  return (
    <SimpleTemplate showHeader={false}>
      <View style={styles.page}>{loading ? <Loader message={texts.SENDING_PHOTO} /> : null}</View>
    </SimpleTemplate>
  );
};

export default FileUpload;

const styles = { page: { flex: 1, alignItems: 'center', justifyContent: 'center' } } as const;
