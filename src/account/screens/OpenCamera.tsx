import type { ScreenProps } from '@/core/feature';
import { Camera } from '@/ui/components/Camera';

/** Takes a photo of a store, and opens the screen that shows or uploads the photo. */
const OpenCamera = ({ route, navigation }: ScreenProps<'OpenCamera'>) => {
  const { dataObject, ...params } = route.params;
  return (
    <Camera
      onCapture={(photoObj) => {
        if (dataObject) navigation.navigate('CaptureImage', { dataObject: { ...dataObject, photoObj } });
        else navigation.navigate('FileUpload', { ...params, dataObject: { photoObj } });
      }}
    />
  );
};

export default OpenCamera;
