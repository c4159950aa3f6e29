import { Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, Person, Scene } from './scene';

/** A rider with a parcel. */
export const ZTInteractShipper = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props} badge={{ x: 134, y: 38, color: theme.positiveBase, sign: 'check' }}>
      <Person x={90} skin="#A96B43" shirt={theme.positiveBase}>
        <Path
          d="M-17 -5A17 15 0 0 1 17 -5H25A2.2 2.2 0 0 1 25 -.5H-17Z"
          fill={theme.primaryBase}
          transform="translate(0 -3)"
        />
      </Person>
      <Path d="M96 84H134V112H96Z" fill="#F0B24A" />
      <Path d="M96 84H134V91H96Z" fill={theme.warningLight} />
      <Path d="M110 84H120V98L115 95L110 98Z" fill={theme.primaryBase} />
    </Scene>
  );
};
