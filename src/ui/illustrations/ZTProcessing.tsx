import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, Parcel, Scene } from './scene';

/** A parcel on its way. */
export const ZTProcessing = (props: DrawingProps) => (
  <Scene {...props} badge={{ x: 132, y: 38, color: useTheme().primaryBase, sign: 'dots' }}>
    <Parcel />
  </Scene>
);
