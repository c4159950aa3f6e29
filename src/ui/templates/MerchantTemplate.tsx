import { useTheme } from '@/ui/theme/themeContext';
import { TitledFrame, type TitledFrameProps } from './TitledFrame';

/** The frame of a supplier's own screens. @public */
export const MerchantTemplate = (props: Omit<TitledFrameProps, 'otherViewScreenParams' | 'otherBackClickParams'>) => (
  <TitledFrame {...props} theme="newTheme" style={{ backgroundColor: useTheme().newBackground }} />
);
