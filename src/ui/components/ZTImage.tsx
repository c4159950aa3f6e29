import { memo, type ReactNode, useState } from 'react';
import {
  Image,
  ImageBackground,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { isInValidImageUrl } from '@/core/values/addresses';
import { imageAssetNames, pictures } from '@/ui/illustrations/pictures';
import { Pixel } from '@/ui/styles/pixel';
import { getID } from '@/ui/testIds';
import { ZTLoader } from './ZTLoader';

export interface ZTImageProps extends Omit<ImageProps, 'source' | 'onError' | 'children'> {
  /** The app's own picture that stands in for a source that is missing or fails. */
  imageFile?: string;
  source?: ImageSourcePropType | { uri?: string | null } | '' | null;
  customStyles?: StyleProp<ImageStyle>;
  isBackgroundImage?: boolean;
  /** Drawn over a background image. */
  children?: ReactNode;
  onError?: () => void;
  testID?: string;
  /** For long lists of remote pictures: they carry no test id. */
  isFastImage?: boolean;
  showDefaultImage?: boolean;
  /** Shows a loader in place of the children until a background image has come. */
  showLoader?: boolean;
  loaderSize?: number;
  isVisible?: boolean;
  imageStyle?: StyleProp<ImageStyle>;
}

const defaultSize = { width: Pixel(100), height: Pixel(100) };
const styles = StyleSheet.create({ clipped: { overflow: 'hidden' }, whole: { width: '100%', height: '100%' } });

/** What tells one source from another; callers build the record around an address anew each time. */
const addressOf = (source: ZTImageProps['source']) =>
  source && typeof source === 'object' && 'uri' in source ? source.uri : source;

/** The picture of the whole app: remote or packaged, with the app's own in its place when it can't be shown. */
export const ZTImage = memo(
  ({
    imageFile = imageAssetNames.DEFAULT,
    source,
    customStyles,
    isBackgroundImage = false,
    children,
    onError,
    testID,
    isFastImage = false,
    showDefaultImage = true,
    showLoader = false,
    loaderSize = Pixel(40),
    isVisible = true,
    ...others
  }: ZTImageProps) => {
    const address = addressOf(source);
    const [result, setResult] = useState<{ address: typeof address; isFailed?: true }>();
    const isDone = result?.address === address;
    const isFailed = isDone && result?.isFailed;
    const id = getID(isFastImage ? '' : testID);
    const style = [defaultSize, customStyles];
    if (!isVisible) return null;

    if (isInValidImageUrl(source) || isFailed) {
      const Picture = showDefaultImage || isFailed ? pictures[imageFile] : undefined;
      return (
        <View style={[(others.style ?? style) as ViewStyle, styles.clipped]} {...id}>
          {Picture ? <Picture /> : null}
          {children}
        </View>
      );
    }
    const picture = {
      source: source as ImageSourcePropType,
      style,
      onError: () => {
        setResult({ address, isFailed: true });
        onError?.();
      },
    };
    if (!isBackgroundImage) return <Image {...picture} {...others} {...id} />;
    return (
      <ImageBackground
        {...picture}
        {...others}
        onLoadEnd={() => {
          if (showLoader) setResult((known) => (known?.address === address ? known : { address }));
          others.onLoadEnd?.();
        }}
        {...id}
      >
        {showLoader && !isDone ? (
          <View style={styles.whole}>
            <ZTLoader loadingText="" size={loaderSize} />
          </View>
        ) : (
          children
        )}
      </ImageBackground>
    );
  },
);
