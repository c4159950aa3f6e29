import { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene, StoreFront } from './scene';

/** A camera in front of a store. */
export const ZTPhotoStore = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <StoreFront x={90} />
      <Path d="M119 79L122 74H134L137 79Z" fill={theme.positiveDark} />
      <Rect x={104} y={78} width={48} height={34} rx={6} fill={theme.positiveBase} />
      <Circle cx={128} cy={95} r={12} fill={fixed.white} />
      <Circle cx={128} cy={95} r={6.5} fill={theme.positiveDark} />
      <Circle cx={145} cy={85} r={2.5} fill={theme.warningBase} />
    </Scene>
  );
};
