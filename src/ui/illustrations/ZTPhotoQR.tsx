import { Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Phone, Scene } from './scene';

/** A phone that reads a QR code. */
export const ZTPhotoQR = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Phone>
        <Path
          d="M86 47H96V57H86ZM100 47H110V57H100ZM86 61H96V71H86Z"
          stroke={fixed.brown}
          strokeWidth={3.5}
          strokeLinejoin="round"
        />
        <Path d="M101 63H105M109 63H111M103 70H110" stroke={fixed.brown} strokeWidth={3.5} />
        <Path d="M76 59.5H120" stroke={theme.negativeBase} strokeWidth={3} strokeLinecap="round" />
      </Phone>
      <Path
        d="M54 40V30A6 6 0 0 1 60 24M142 40V30A6 6 0 0 0 136 24M54 80V90A6 6 0 0 0 60 96M142 80V90A6 6 0 0 1 136 96"
        stroke={theme.primaryBase}
        strokeWidth={5}
        strokeLinecap="round"
      />
    </Scene>
  );
};
