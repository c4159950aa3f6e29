import Svg, { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';

const star = 'M20 9l3.4 6.9 7.6 1.1-5.5 5.4 1.3 7.6-6.8-3.6-6.8 3.6 1.3-7.6-5.5-5.4 7.6-1.1z';

/** Stands for one of the missions that the next tier needs. It is filled when the mission is completed. */
export const Star = ({ isEarned, isGold }: { isEarned: boolean; isGold: boolean }) => {
  const theme = useTheme();
  const [disc, shape] = isGold
    ? [theme.GOLDTierIcon, theme.GOLDGradientEnd]
    : [theme.SILVERTierIcon, theme.SILVERGradientEnd];
  return (
    <Svg width={40} height={40}>
      <Circle cx={20} cy={20} r={20} fill={isEarned ? disc : theme.highlight} />
      <Path
        d={star}
        fill={isEarned ? shape : 'none'}
        stroke={isEarned ? shape : theme.textLow}
        strokeWidth={1.75}
        strokeLinejoin="round"
      />
    </Svg>
  );
};
