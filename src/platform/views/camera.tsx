import { type BarcodeType, CameraView, useCameraPermissions } from 'expo-camera';
import { type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { askInTurn } from '@/platform/device/askInTurn';
import { canReadAtOnce, prepareCodeReader } from './codeReader';

export interface PhotoCamera {
  /** Gives the URL of the new picture's file. */
  takePhoto: () => Promise<string>;
}

interface CameraPreviewProps {
  ref?: Ref<PhotoCamera>;
  /** The width that photos should have. The camera uses the nearest size that it offers. */
  photoWidth?: number;
  hasFlash?: boolean;
  onStart?: () => void;
  /**
   * The kinds of codes to read. By default, only QR codes are read. Always pass the same array, because a new one sets
   * up the scanner again.
   */
  codeTypes?: readonly BarcodeType[];
  /** Called again and again with the codes that the camera sees. */
  onCodeScanned?: (codes: readonly { value: string }[]) => void;
  /** Called if the camera or its code reader can't be used, for example because another app uses the camera. */
  onUnavailable?: () => void;
  style?: StyleProp<ViewStyle>;
}

const nearest = (sizes: string[], width: number) => {
  const distance = (size: string) => Math.abs(Math.min(...size.split('x').map(Number)) - width);
  return sizes.filter((size) => /^\d+x\d+$/.test(size)).sort((one, other) => distance(one) - distance(other))[0];
};

const qrCodes: readonly BarcodeType[] = ['qr'];

/** Shows the picture of the back camera. The camera runs as long as this is drawn. */
export const CameraPreview = ({
  ref,
  photoWidth,
  hasFlash,
  onStart,
  codeTypes = qrCodes,
  onCodeScanned,
  onUnavailable,
  style,
}: CameraPreviewProps) => {
  const camera = useRef<CameraView>(null);
  const hasStarted = useRef(false);
  const [pictureSize, setPictureSize] = useState<string>();
  // A phone starts its camera again when this changes.
  const [canRead, setCanRead] = useState(canReadAtOnce);
  const scannerSettings = useMemo(() => ({ barcodeTypes: [...codeTypes] }), [codeTypes]);
  const isReading = onCodeScanned !== undefined;
  useEffect(() => {
    if (isReading) prepareCodeReader().then(() => setCanRead(true), onUnavailable);
  }, [isReading]);
  useImperativeHandle(
    ref,
    () => ({
      takePhoto: async () => {
        // Before it has started, a phone's camera never answers.
        const photo = hasStarted.current && (await camera.current?.takePictureAsync());
        if (!photo) throw new Error('The camera gave no picture');
        return photo.uri;
      },
    }),
    [],
  );
  return (
    <CameraView
      ref={camera}
      facing="back"
      flash={hasFlash ? 'on' : 'off'}
      pictureSize={pictureSize}
      onCameraReady={() => {
        hasStarted.current = true;
        onStart?.();
        if (!photoWidth) return;
        camera.current?.getAvailablePictureSizesAsync().then(
          (sizes) => setPictureSize(nearest(sizes, photoWidth)),
          () => {},
        );
      }}
      barcodeScannerSettings={scannerSettings}
      // On Android, `data` may hold only the URL, number or name in a code. `raw` is the whole text.
      onBarcodeScanned={isReading && canRead ? ({ data, raw = data }) => onCodeScanned?.([{ value: raw }]) : undefined}
      onMountError={onUnavailable}
      style={style}
    />
  );
};

/** Safari on iOS 15 can't say whether the page may use the camera. So the app asks the owner at once. */
const asksAtOnce = 'document' in globalThis && !('permissions' in navigator);

/** `isGranted` says whether the app may use the camera. It is undefined until this is known. `ask` asks the owner. */
export const useCameraPermission = () => {
  const [permission, ask] = useCameraPermissions({ request: asksAtOnce });
  return { isGranted: permission?.granted, ask: () => askInTurn(ask) };
};
