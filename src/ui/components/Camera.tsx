import { useRef, useState } from 'react';
import { Image, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { useIsScreenFocused } from '@/core/screenFocus';
import { useGoBack } from '@/core/useGoBack';
import { CameraPreview, type PhotoCamera } from '@/platform/views/camera';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Toast } from '@/ui/overlays/Toast';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';
import { NoCamera } from './NoCamera';

/** A photo, with the data that an upload needs. */
export interface PhotoFile {
  uri: string;
  name: string;
  type: 'image/jpeg';
}

/**
 * Takes a photo and shows it. `onCapture` gets the photo when the user confirms it. Ask for the camera permission
 * before you open this.
 */
export const Camera = ({ onCapture }: { onCapture?: (photo: PhotoFile) => void }) => {
  const styles = useStyles();
  const goBack = useGoBack();
  const isFocused = useIsScreenFocused();
  const camera = useRef<PhotoCamera>(null);
  const [photo, setPhoto] = useState('');
  const [isPreviewing, setPreviewing] = useState(true);
  const [isMissing, setMissing] = useState(false);
  const [isCapturing, setCapturing] = useState(false);

  const show = (uri: string) => {
    setPhoto(uri);
    setPreviewing(false);
    setMissing(false);
  };
  const capture = async () => {
    if (!camera.current) return;
    setCapturing(true);
    try {
      show(await camera.current.takePhoto());
    } catch {
      Toast({ message: uiTexts.PHOTO_FAILED });
    }
    setCapturing(false);
  };
  const redo = () => {
    setPreviewing(true);
    setPhoto('');
  };
  const confirm = () => {
    setPreviewing(true);
    if (onCapture) onCapture({ uri: photo, name: `${Date.now() % 1000}name.jpeg`, type: 'image/jpeg' });
    else goBack();
  };

  if (isMissing) return <NoCamera onTryAgain={() => setMissing(false)} onPhoto={show} />;

  const action = (icon: string, label: string, onPress: () => void) => (
    <ZTButton
      onPress={onPress}
      isDisabled={!photo}
      buttonStyles={styles.action}
      label={label}
      textStyles={styles.word}
      buttonTestID={`camera-btn-${icon}`}
      iconComponent={<FAIcon icon={icon} size={30} color={styles.icon.color} />}
    />
  );
  return (
    <SimpleTemplate showHeader={false}>
      {isPreviewing ? (
        isFocused && (
          <CameraPreview ref={camera} photoWidth={500} onUnavailable={() => setMissing(true)} style={styles.picture} />
        )
      ) : (
        <Image source={{ uri: photo }} style={styles.picture} />
      )}
      <View style={styles.bar}>
        {action(iconNames.ROTATE_RIGHT, uiTexts.TAKE_AGAIN, redo)}
        <ZTButton
          onPress={isPreviewing ? capture : redo}
          isLoading={isCapturing}
          buttonStyles={styles.capture}
          accessibilityLabel={isPreviewing ? appStrings.TAKE_PHOTO : uiTexts.TAKE_AGAIN}
          buttonTestID={`camera-btn-${iconNames.CAMERA}`}
          iconComponent={<FAIcon icon={iconNames.CAMERA} size={30} color={styles.captureIcon.color} />}
        />
        {action(iconNames.CHECK, uiTexts.USE_PHOTO, confirm)}
      </View>
    </SimpleTemplate>
  );
};

const useStyles = createStyles((theme) => ({
  picture: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 200 },
  bar: {
    ...Containers.rowCenterCenter,
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 200,
    backgroundColor: theme.surface,
  },
  action: { ...Containers.columnCenterCenter, flex: 1, gap: 4, minHeight: 44 },
  word: { ...Typography.semiBoldText, ...TextSize.text, textAlign: 'center', color: theme.textHigh },
  capture: {
    ...Containers.columnCenterCenter,
    width: 80,
    height: 80,
    marginHorizontal: 8,
    borderRadius: 50,
    backgroundColor: theme.primaryBase,
  },
  icon: { color: theme.accentBase },
  captureIcon: { color: theme.colorBGTextHigh },
}));
