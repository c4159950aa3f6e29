import { Text, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

const build = (theme: Palette) =>
  ({
    row: { flexDirection: 'row', alignItems: 'center' },
    name: { ...Typography.boldText, color: theme.textHigh },
    tile: { color: theme.primaryBase },
  }) as const;

/** The app's sign and name. `size` is the height of the sign. */
export const WordMark = ({ size = 32 }: { size?: number }) => {
  const styles = useStyles(build);
  return (
    <View style={[styles.row, { gap: size / 4 }]} accessible accessibilityRole="image" accessibilityLabel="Storeline">
      <Svg width={size} height={size} viewBox="0 0 32 32">
        <Rect width={32} height={32} rx={8} fill={styles.tile.color} />
        <Path
          d="M6.5 17h19a2.375 2.375 0 0 1-4.75 0 2.375 2.375 0 0 1-4.75 0 2.375 2.375 0 0 1-4.75 0 2.375 2.375 0 0 1-4.75 0"
          fill="#FFC9B3"
        />
        <Path d="M8.5 12.5h15l2 4.6h-19z" fill="#FFFFFF" />
        <Path d="M6.5 24.7h19" stroke="#FFFFFF" strokeWidth={1.9} strokeLinecap="round" />
      </Svg>
      <Text style={[styles.name, { fontSize: size / 2, lineHeight: size }]}>Storeline</Text>
    </View>
  );
};
