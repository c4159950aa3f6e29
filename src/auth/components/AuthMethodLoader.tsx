import { useWindowDimensions } from 'react-native';
import { ZTRectContentLoader, type ZTRectContentLoaderProps } from '@/ui/loaders/ZTRectContentLoader';

const sides = 40;

/** The shape of the ways to prove a number while they load. */
export const AuthMethodLoader = (props: Pick<ZTRectContentLoaderProps, 'totalItems' | 'speed'>) => (
  <ZTRectContentLoader {...props} itemWidth={useWindowDimensions().width - sides} itemHeight={70} borderRadius={12} />
);
