import { useTheme } from '@/ui/theme/themeContext';
import { TitledFrame, type TitledFrameProps } from './TitledFrame';

/** The frame of order, payment and verification screens. */
export const OrderTemplate = (props: TitledFrameProps) => (
  <TitledFrame {...props} theme="primary" style={{ backgroundColor: useTheme().background, paddingBottom: 10 }} />
);
