import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useIsScreenFocused } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { CameraPreview, type PhotoCamera, useCameraPermission } from '@/platform/views/camera';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { NoCamera } from '@/ui/components/NoCamera';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Toast } from '@/ui/overlays/Toast';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { ScreenFrame } from '@/ui/templates/ScreenFrame';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';

declare module '@/core/routes' {
  interface Screens {
    CameraScreen: {
      /** Called with the URL of the photo's file, and with the unchanged `metaData`. */
      retrieveImageURI: (uri: string, metaData: unknown) => void;
      metaData?: unknown;
    };
  }
}

/** Takes one photo, gives it to the screen that opened this one, and closes. */
const CameraScreen = ({ route, navigation }: ScreenProps<'CameraScreen'>) => {
  const { retrieveImageURI, metaData } = route.params;
  const styles = useStyles();
  const isFocused = useIsScreenFocused();
  const { isGranted, ask } = useCameraPermission();
  const [wasRefused, setRefused] = useState(false);
  const [isMissing, setMissing] = useState(false);
  const [isReady, setReady] = useState(false);
  const camera = useRef<PhotoCamera>(null);

  const askForCamera = () => ask().then(({ granted }) => setRefused(!granted));
  useEffect(() => {
    if (isGranted === false) askForCamera();
  }, [isGranted]);

  const handOver = (photo: string) => {
    if (!navigation.isFocused()) return;
    retrieveImageURI(photo, metaData);
    navigation.goBack();
  };
  const capture = async () => {
    if (!camera.current) return;
    try {
      handOver(await camera.current.takePhoto());
    } catch {
      Toast({ message: uiTexts.PHOTO_FAILED });
    }
  };

  if (isMissing) return <NoCamera onTryAgain={() => setMissing(false)} onPhoto={handOver} />;
  if (!isGranted && wasRefused) {
    return <NoCamera text={envConfig.DEFAULT_PERMISSIONS_MESSAGE} onTryAgain={askForCamera} onPhoto={handOver} />;
  }
  if (!isGranted) {
    return (
      <SimpleTemplate showCartButton={false}>
        <View style={styles.notice}>
          <Text style={styles.message}>{appStrings.LOADING_MESSAGE}</Text>
        </View>
      </SimpleTemplate>
    );
  }
  return (
    <ScreenFrame style={styles.ground}>
      {isFocused && (
        <CameraPreview
          ref={camera}
          photoWidth={1080}
          hasFlash
          onStart={() => setReady(true)}
          onUnavailable={() => setMissing(true)}
          style={styles.preview}
        />
      )}
      <ZTButton
        onPress={capture}
        isDisabled={!isReady}
        buttonStyles={styles.capture}
        accessibilityLabel={appStrings.TAKE_PHOTO}
        buttonTestID="camera-screen-capture-btn"
        iconComponent={<FAIcon icon={iconNames.CAMERA} size={48} color={styles.icon.color} />}
      />
    </ScreenFrame>
  );
};

export default CameraScreen;

const useStyles = createStyles((theme) => ({
  ground: { backgroundColor: theme.surface },
  notice: { ...Containers.columnCenterCenter, flex: 1, padding: 24 },
  message: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textHigh },
  preview: { flex: 1 },
  capture: {
    position: 'absolute',
    bottom: 16,
    alignSelf: 'center',
    padding: 16,
    borderRadius: 40,
    backgroundColor: theme.primaryBase,
  },
  icon: { color: theme.colorBGTextHigh },
}));
