import { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { Medallion } from './mark';
import type { DrawingProps } from './scene';

const awning = [0, 1, 2, 3].map(
  (stripe) => `M${22 + 14 * stripe} 30H${36 + 14 * stripe}V46A7 7 0 0 1 ${22 + 14 * stripe} 46Z`,
);

export const ZTStore = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Medallion {...props} ground={theme.azure}>
      <Rect x={26} y={44} width={48} height={42} fill={theme.clearBlue} />
      <Rect x={31} y={58} width={20} height={15} rx={1.5} fill={theme.surface} />
      <Path d="M56 86V60A2 2 0 0 1 58 58H67A2 2 0 0 1 69 60V86Z" fill={theme.darkBlue} />
      {awning.map((stripe, index) => (
        <Path key={stripe} d={stripe} fill={index % 2 ? theme.clearBlue : theme.darkBlue} />
      ))}
      <Path d="M0 84H100V100H0Z" fill={theme.azure} />
    </Medallion>
  );
};
