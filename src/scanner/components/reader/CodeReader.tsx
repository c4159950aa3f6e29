import { type ComponentProps, type ReactNode, useEffect, useRef, useState } from 'react';
import { AppState, Text, View } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { appStrings } from '@/core/appStrings';
import { useIsScreenFocused } from '@/core/screenFocus';
import { openAppSettings } from '@/platform/device/phoneSettings';
import { CameraPreview, useCameraPermission } from '@/platform/views/camera';
import { NoCameraAccess as NoCameraForSupplier } from '@/scanner/components/suppliers/NoCameraAccess';
import { scannerTestIds } from '@/scanner/testIds';
import { BARCODE_SCANNER, scannerTexts as texts } from '@/scanner/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { CameraNotice } from '@/ui/components/CameraNotice';
import { LoadingDots } from '@/ui/loaders/LoadingDots';
import { Toast } from '@/ui/overlays/Toast';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

/** A notice that is shown instead of the camera if the owner hasn't allowed the app to use the camera. */
export const NoCameraAccess = ({ onPrimaryPress }: { onPrimaryPress: () => void }) => (
  <CameraNotice title={BARCODE_SCANNER.PERMISSION_TITLE} text={BARCODE_SCANNER.PERMISSION_MESSAGE}>
    <LargeButton label={texts.ALLOW_CAMERA} onPress={onPrimaryPress} buttonTestID="no-camera-access-btn" />
  </CameraNotice>
);

interface CodeReaderProps extends Pick<ComponentProps<typeof CameraPreview>, 'codeTypes'> {
  onCodeRead: (code: string) => void;
  /** Tells the owner how to hold the phone. */
  hint?: string;
  /** True while a code is being checked. */
  isChecking?: boolean;
  /** Opens the sheet for typed codes, if a code can also be typed. */
  onEnterCode?: () => void;
  /** Shown below the camera. */
  footer?: ReactNode;
}

/** The camera, with a box that shows where to hold the code. */
export const CodeReader = ({
  onCodeRead,
  codeTypes,
  hint = BARCODE_SCANNER.MARKER_TITLE,
  isChecking = false,
  onEnterCode,
  footer,
}: CodeReaderProps) => {
  const styles = useStyles();
  const isFocused = useIsScreenFocused();
  const { isGranted, ask } = useCameraPermission();
  const [wasRefused, setRefused] = useState(false);
  const [isMissing, setMissing] = useState(false);
  const [isStarted, setStarted] = useState(false);

  const askForCamera = useEffectEvent(() => ask().then(({ granted }) => setRefused(!granted)));
  useEffect(() => {
    if (isFocused && isGranted === false) askForCamera();
  }, [isFocused, isGranted]);

  // Ask for the camera again when the owner comes back from the settings, but not when the phone's permission dialog
  // closes. The app becomes active in both cases.
  const isInSettings = useRef(false);
  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state !== 'active' || !isInSettings.current) return;
      isInSettings.current = false;
      setMissing(false);
      askForCamera();
    });
    return () => listener.remove();
  }, []);

  if (isMissing || (wasRefused && !isGranted)) {
    const onSettings = async () => {
      isInSettings.current = true;
      if (await openAppSettings()) return;
      // The settings didn't open. In a browser, they never do. So ask for the camera again here.
      isInSettings.current = false;
      const { granted } = await ask();
      setRefused(!granted);
      setMissing(false);
      if (!granted) Toast({ message: texts.ALLOW_IN_BROWSER });
    };
    return onEnterCode ? (
      <NoCameraForSupplier onPrimaryPress={onEnterCode} onSecondaryPress={onSettings} />
    ) : (
      <>
        <NoCameraAccess onPrimaryPress={onSettings} />
        {footer}
      </>
    );
  }
  const waiting = isChecking ? texts.CHECKING_CODE : !isStarted && BARCODE_SCANNER.DEFAULT_LOADING_MESSAGE;
  return (
    <>
      <View style={styles.camera} {...getID(scannerTestIds.CODE_READER)}>
        {isGranted && isFocused && (
          <CameraPreview
            style={styles.preview}
            codeTypes={codeTypes}
            onStart={() => setStarted(true)}
            onCodeScanned={([first]) => first && onCodeRead(first.value)}
            onUnavailable={() => setMissing(true)}
          />
        )}
        <View style={styles.above} />
        <View style={[styles.box, isChecking && styles.found]} />
        <View style={styles.below}>
          {waiting ? (
            <View
              style={styles.waiting}
              accessibilityRole="progressbar"
              accessibilityLabel={waiting || appStrings.LOADING_MESSAGE}
              {...getID(isChecking ? scannerTestIds.LOADING_MESSAGE : scannerTestIds.CAMERA_LOADING)}
            >
              <LoadingDots />
              <Text style={styles.words}>{waiting}</Text>
            </View>
          ) : null}
        </View>
        <View style={styles.hint}>
          <Text style={styles.words}>{hint}</Text>
        </View>
      </View>
      {footer}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  camera: { flex: 1, overflow: 'hidden', backgroundColor: theme.black },
  preview: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 },
  above: { flex: 1 },
  box: {
    width: 260,
    height: 260,
    alignSelf: 'center',
    borderWidth: 4,
    borderRadius: 24,
    borderColor: theme.colorBGTextHigh,
    // Darkens everything around the box.
    boxShadow: `0 0 0 1000px ${theme.overlay60}`,
  },
  found: { borderColor: theme.accentText },
  below: { flex: 1.6, alignItems: 'center', paddingTop: 24 },
  waiting: {
    ...Containers.rowCenterCenter,
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 12,
    backgroundColor: theme.overlay60,
  },
  words: { ...Typography.semiBoldText, ...TextSize.row, color: theme.colorBGTextHigh },
  hint: {
    position: 'absolute',
    top: 20,
    alignSelf: 'center',
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: theme.overlay60,
  },
}));
