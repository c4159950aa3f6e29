import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, Scene, StoreFront } from './scene';

/** A store with a check mark. */
export const ZTManagingStore = (props: DrawingProps) => (
  <Scene {...props} badge={{ x: 136, y: 36, color: useTheme().positiveBase, sign: 'check' }}>
    <StoreFront />
  </Scene>
);
