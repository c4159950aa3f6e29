import { type BarcodeType, CameraView, useCameraPermissions } from 'expo-camera';
import { type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { prepareCodeReader } from './codeReader';

export interface PhotoCamera {
  /** Gives the address of the new picture's file. */
  takePhoto: () => Promise<string>;
}

interface CameraPreviewProps {
  ref?: Ref<PhotoCamera>;
  /** The wanted width of the pictures; the camera takes the nearest it has. */
  photoWidth?: number;
  hasFlash?: boolean;
  onStart?: () => void;
  /** The kinds of codes that it reads, by a list that stays the same; else QR codes alone. */
  codeTypes?: readonly BarcodeType[];
  /** Gets the codes in sight, again and again for as long as they are. */
  onCodeScanned?: (codes: readonly { value: string }[]) => void;
  /** There is no camera, or another app holds it. */
  onUnavailable?: () => void;
  style?: StyleProp<ViewStyle>;
}

const nearest = (sizes: string[], width: number) => {
  const distance = (size: string) => Math.abs(Math.min(...size.split('x').map(Number)) - width);
  return sizes.filter((size) => /^\d+x\d+$/.test(size)).sort((one, other) => distance(one) - distance(other))[0];
};

const qrCodes: readonly BarcodeType[] = ['qr'];

/** What the back camera sees. It runs for as long as it is drawn. */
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
  const [pictureSize, setPictureSize] = useState<string>();
  const [canRead, setCanRead] = useState(false);
  const scannerSettings = useMemo(() => ({ barcodeTypes: [...codeTypes] }), [codeTypes]);
  const isReading = onCodeScanned !== undefined;
  useEffect(() => {
    if (isReading) prepareCodeReader().then(() => setCanRead(true), onUnavailable);
  }, [isReading]);
  useImperativeHandle(
    ref,
    () => ({
      takePhoto: async () => {
        const photo = await camera.current?.takePictureAsync();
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
        onStart?.();
        if (!photoWidth) return;
        camera.current?.getAvailablePictureSizesAsync().then(
          (sizes) => setPictureSize(nearest(sizes, photoWidth)),
          () => {},
        );
      }}
      barcodeScannerSettings={scannerSettings}
      // Android's own "data" leaves out what it takes for no part of an address, a number or a name.
      onBarcodeScanned={canRead ? ({ data, raw = data }) => onCodeScanned?.([{ value: raw }]) : undefined}
      onMountError={onUnavailable}
      style={style}
    />
  );
};

/** Whether the camera may be used (undefined until that is known), and a way to ask for it. */
export const useCameraPermission = () => {
  const [permission, ask] = useCameraPermissions();
  return { isGranted: permission?.granted, ask };
};
