import { Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Person, PromoTicket, Scene } from './scene';

/** Two customers below a promo ticket. */
export const ZTClub = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Person x={70} skin="#C98A5E" shirt={theme.positiveBase}>
        <Path d="M-16 3V-1A16 16 0 0 1 16 -1V15Q10 -6 2 -7Q-8 -7 -16 3Z" fill={fixed.brown} />
      </Person>
      <Person x={126} skin="#A96B43" shirt={theme.warningBase}>
        <Path d="M-16 -1A16 16 0 0 1 16 -1Q8 -8 0 -8Q-8 -8 -16 -1Z" fill="#3B1E00" />
      </Person>
      <PromoTicket x={98} y={32} />
    </Scene>
  );
};
