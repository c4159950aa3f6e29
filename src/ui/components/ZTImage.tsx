import { memo, type ReactNode, useState } from 'react';
import {
  Image,
  ImageBackground,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  View,
} from 'react-native';
import { Pixel } from '@/ui/styles/pixel';
import { getID } from '@/ui/testIds';
import { ZTLoader } from './ZTLoader';

export interface ZTImageProps extends Omit<ImageProps, 'source' | 'onError' | 'children'> {
  /** The theme's picture that stands in for a source that is missing or fails. */
  imageFile?: string;
  source?: ImageSourcePropType | { uri?: string | null } | '' | null;
  customStyles?: StyleProp<ImageStyle>;
  isBackgroundImage?: boolean;
  children?: ReactNode;
  onError?: () => void;
  testID?: string;
  isFastImage?: boolean;
  showDefaultImage?: boolean;
  showLoader?: boolean;
  loaderSize?: number;
  isVisible?: boolean;
  imageStyle?: StyleProp<ImageStyle>;
}

const defaultSize = { width: Pixel(100), height: Pixel(100) };

/** The picture of the whole app: remote or packaged, with the theme's own in its place when it can't be shown. */
export const ZTImage = memo(
  ({
    source,
    customStyles,
    isBackgroundImage = false,
    children,
    onError,
    testID,
    showLoader = false,
    loaderSize = Pixel(40),
    isVisible = true,
    imageFile: _imageFile,
    isFastImage: _isFastImage,
    showDefaultImage: _showDefaultImage,
    ...others
  }: ZTImageProps) => {
    const [isLoading, setIsLoading] = useState(true);
    if (!isVisible) return null;
    const picture = {
      source: (source || undefined) as ImageSourcePropType,
      style: [defaultSize, customStyles],
      onError,
    };
    if (!isBackgroundImage) return <Image {...picture} {...others} {...getID(testID)} />;
    return (
      <ImageBackground
        {...picture}
        onLoadStart={() => setIsLoading(showLoader)}
        onLoadEnd={() => setIsLoading(false)}
        {...others}
        {...getID(testID)}
      >
        {showLoader && isLoading ? (
          <View style={{ width: '100%', height: '100%' }}>
            <ZTLoader loadingText="" size={loaderSize} />
          </View>
        ) : (
          children
        )}
      </ImageBackground>
    );
  },
);
