import type { ImageStyle, StyleProp } from 'react-native';
import { useTheme } from '@/ui/theme/themeContext';
import { ZTImage } from './ZTImage';

interface ThumbnailProps {
  thumbnailUrl?: string | null;
  size?: number;
  customStyles?: StyleProp<ImageStyle>;
}

export const Thumbnail = ({ thumbnailUrl, size = 50, customStyles }: ThumbnailProps) => {
  const box = { width: size, height: size, borderRadius: 0, backgroundColor: useTheme().colorBGTextHigh };
  return <ZTImage source={{ uri: thumbnailUrl }} customStyles={[box, customStyles]} />;
};
