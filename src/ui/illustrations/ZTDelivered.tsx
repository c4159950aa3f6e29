import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, Parcel, Scene } from './scene';

/** A parcel that has arrived. */
export const ZTDelivered = (props: DrawingProps) => (
  <Scene {...props} badge={{ x: 132, y: 38, color: useTheme().positiveBase, sign: 'check' }}>
    <Parcel />
  </Scene>
);
