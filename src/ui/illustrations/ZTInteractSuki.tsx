import { Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Person, Scene } from './scene';

/** A store owner and a customer. */
export const ZTInteractSuki = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Person x={70} skin="#C98A5E" shirt={theme.positiveBase}>
        <Path d="M-16 3V-1A16 16 0 0 1 16 -1V15Q10 -6 2 -7Q-8 -7 -16 3Z" fill={fixed.brown} />
      </Person>
      <Person x={126} skin="#A96B43" shirt={theme.warningBase}>
        <Path d="M-16 -1A16 16 0 0 1 16 -1Q8 -8 0 -8Q-8 -8 -16 -1Z" fill="#3B1E00" />
      </Person>
      <Path d="M114 92H138V112H114Z" fill={theme.primaryBase} />
      <Path
        d="M88 18H108A6 6 0 0 1 114 24V33A6 6 0 0 1 108 39H101L95 46V39H88A6 6 0 0 1 82 33V24A6 6 0 0 1 88 18Z"
        fill={fixed.white}
      />
      <Path d="M98 34L92 28.5A3.6 3.6 0 0 1 98 24.5A3.6 3.6 0 0 1 104 28.5Z" fill={theme.negativeBase} />
    </Scene>
  );
};
