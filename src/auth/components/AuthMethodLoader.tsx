import { useWindowDimensions } from 'react-native';
import { ZTRectContentLoader, type ZTRectContentLoaderProps } from '@/ui/loaders/ZTRectContentLoader';

const sides = 40;

export const AuthMethodLoader = (props: Pick<ZTRectContentLoaderProps, 'totalItems' | 'speed'>) => (
  <ZTRectContentLoader {...props} itemWidth={useWindowDimensions().width - sides} itemHeight={70} borderRadius={12} />
);
