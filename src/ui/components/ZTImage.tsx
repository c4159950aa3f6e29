import { memo, type ReactNode, useEffect, useState } from 'react';
import {
  Image,
  ImageBackground,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { isInValidImageUrl } from '@/core/values/addresses';
import { onConnectionBack } from '@/platform/device/connectionBack';
import { CachedImage } from '@/platform/views/cachedImage';
import { LongWait } from '@/ui/loaders/LongWait';
import { usePictureWait } from '@/ui/loaders/usePictureWait';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { getID } from '@/ui/testIds';
import { getAsset, getFallbackAsset, useTheme } from '@/ui/theme/themeContext';
import { imageAssetNames } from '@/ui/theme/themeImages';

export interface ZTImageProps extends Omit<ImageProps, 'source' | 'onError' | 'children'> {
  /** The app's own picture, shown if the source is missing or fails. */
  imageFile?: string;
  source?: ImageSourcePropType | { uri?: string | null } | '' | null;
  customStyles?: StyleProp<ImageStyle>;
  isBackgroundImage?: boolean;
  /** Drawn over a background image. */
  children?: ReactNode;
  onError?: () => void;
  testID?: string;
  /** Keeps the downloaded picture on the phone. Set this in long lists. The picture then has no test id. */
  isFastImage?: boolean;
  showDefaultImage?: boolean;
  /** Shows a loader in place of the children until a background picture has loaded. */
  showLoader?: boolean;
  loaderSize?: number;
  isVisible?: boolean;
  imageStyle?: StyleProp<ImageStyle>;
}

const defaultSize = { width: 100, height: 100 };
/** `defaultWidth` has no height, because a height would override the picture's aspect ratio. */
const defaultWidth = { width: 100 };
const whole = { width: '100%', height: '100%' } as const;

/** Compare the URLs, because callers create a new source object each time. */
const addressOf = (source: ZTImageProps['source']) =>
  source && typeof source === 'object' && 'uri' in source ? source.uri : source;

/** Shows a picture from the app or from the network. If this fails, it shows a replacement from the app. */
export const ZTImage = memo(
  ({
    imageFile = imageAssetNames.DEFAULT_IMAGE,
    source,
    customStyles,
    isBackgroundImage = false,
    children,
    onError,
    testID,
    isFastImage = false,
    showDefaultImage = true,
    showLoader = false,
    loaderSize = 40,
    isVisible = true,
    ...others
  }: ZTImageProps) => {
    // Draws the picture again when the theme changes, because the app's own pictures depend on the theme.
    useTheme();
    const address = addressOf(source);
    const [result, setResult] = useState<{ address: typeof address; isFailed?: true }>();
    const isDone = result?.address === address;
    const hasFailed = isDone && result?.isFailed;
    useEffect(() => (hasFailed ? onConnectionBack(() => setResult(undefined)) : undefined), [hasFailed]);
    const end = () => setResult((known) => (known?.address === address ? known : { address }));
    usePictureWait(isBackgroundImage && showLoader && !isDone, end);
    const id = getID(isFastImage ? '' : testID);
    if (!isVisible) return null;

    const choose = () => {
      if (isInValidImageUrl(source)) return showDefaultImage ? getAsset({ imageFile }) : undefined;
      return hasFailed ? getFallbackAsset({ imageFile }) : (source as ImageSourcePropType);
    };
    const picture = {
      source: choose(),
      style: [StyleSheet.flatten(customStyles)?.aspectRatio ? defaultWidth : defaultSize, customStyles],
      onError: () => {
        setResult({ address, isFailed: true });
        onError?.();
      },
    };
    // On a phone, `Image` can't draw SVG files.
    const Picture = isFastImage || /\.svg$/i.test(String(address)) ? CachedImage : Image;
    if (!isBackgroundImage) return <Picture {...picture} {...others} {...id} />;
    return (
      <ImageBackground
        {...picture}
        {...others}
        onLoadEnd={() => {
          if (showLoader) end();
          others.onLoadEnd?.();
        }}
        {...id}
      >
        {showLoader && !isDone ? (
          <LongWait>
            <View style={whole}>
              <ZTLoader loadingText="" size={loaderSize} />
            </View>
          </LongWait>
        ) : (
          children
        )}
      </ImageBackground>
    );
  },
);
