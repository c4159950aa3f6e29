import Svg, { Path } from 'react-native-svg';
import { storeMark } from '@/ui/illustrations/storeMark';
import { useTheme } from '@/ui/theme/themeContext';

/** The pin on a map. Its tip points at the store. */
export const DeliveryPin = ({ size }: { size: number }) => {
  const { primaryBase, colorBGTextHigh } = useTheme();
  return (
    <Svg width={size} height={size} viewBox="0 0 44 44">
      <Path
        d="M22 43C16 35.5 7 28 7 17A15 15 0 0 1 37 17C37 28 28 35.5 22 43Z"
        fill={primaryBase}
        stroke={colorBGTextHigh}
        strokeWidth={2}
        strokeLinejoin="round"
      />
      <Path
        d={storeMark}
        transform="translate(13 8) scale(0.75)"
        fill="none"
        stroke={colorBGTextHigh}
        strokeWidth={2}
        strokeLinejoin="round"
      />
    </Svg>
  );
};
