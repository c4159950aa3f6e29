import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { fixed, Person } from '@/ui/illustrations/scene';
import type { Palette } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themeContext';

const longHair = 'M-16 3V-1A16 16 0 0 1 16 -1V15Q10 -6 2 -7Q-8 -7 -16 3Z';
const shortHair = 'M-16 -1A16 16 0 0 1 16 -1Q8 -8 0 -8Q-8 -8 -16 -1Z';

const owners = (theme: Palette) => [
  { skin: '#C98A5E', shirt: theme.positiveBase, ground: theme.iconLightBG, hair: longHair, hairColor: fixed.brown },
  { skin: '#A96B43', shirt: theme.warningBase, ground: theme.accentBG, hair: shortHair, hairColor: '#3B1E00' },
  { skin: '#D9A074', shirt: theme.primaryBase, ground: theme.warningLight, hair: longHair, hairColor: '#3B1E00' },
  { skin: '#B97A50', shirt: theme.accentBase, ground: theme.lavender, hair: shortHair, hairColor: fixed.brown },
  { skin: '#C98A5E', shirt: theme.warningBase, ground: theme.iconLightBG, hair: shortHair, hairColor: '#8D8498' },
];

const size = 34;
const step = 28;

/** A row of round pictures of store owners. The pictures overlap a little. */
export const ImageBubbles = ({ numOfBubbles = 5 }: { numOfBubbles?: 3 | 5 }) => {
  const theme = useTheme();
  return (
    <View style={{ width: step * numOfBubbles + size - step, height: size }} aria-hidden>
      {owners(theme)
        .slice(0, numOfBubbles)
        .map(({ ground, hair, hairColor, ...look }, index) => (
          <View
            key={look.skin + look.shirt}
            style={{
              position: 'absolute',
              left: step * index,
              width: size,
              height: size,
              borderWidth: 2,
              borderRadius: size / 2,
              borderColor: theme.colorBGTextHigh,
              backgroundColor: ground,
              overflow: 'hidden',
            }}
          >
            <Svg width={size - 4} height={size - 4} viewBox="-25 46 50 50" fill="none">
              <Person x={0} {...look}>
                <Path d={hair} fill={hairColor} />
              </Person>
            </Svg>
          </View>
        ))}
    </View>
  );
};
