import { LinearGradient } from 'expo-linear-gradient';
import { Text, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { getColors } from '@/profile/rules/tierColors';
import { texts } from '@/rewards/missions/texts';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const rays = Array.from({ length: 12 }, (_, ray) => `rotate(${ray * 30} 100 90)`);

/** The store's tier as a card with its medal. */
export const TierPicture = ({ name = '', code = '' }: { name?: string; code?: string }) => {
  const styles = useStyles();
  const theme = useTheme();
  const { start, end, icon } = getColors({ name: code }, theme);
  const height = Math.min(useWindowDimensions().width, 480) / 2;
  return (
    <LinearGradient colors={[start, end]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={[styles.card, { height }]}>
      <View style={styles.words}>
        <Text style={styles.programme}>{texts.KORVEL}</Text>
        <Text style={styles.tier}>{name}</Text>
      </View>
      <Svg width={height} height={height} viewBox="0 0 200 200" aria-hidden>
        {rays.map((turn) => (
          <Path
            key={turn}
            d="M92 90L84 -90H116L108 90Z"
            fill={theme.colorBGTextHigh}
            fillOpacity={0.08}
            transform={turn}
          />
        ))}
        <Path d="M64 118L46 184L74 170L90 188L100 130Z" fill={theme.primaryBase} />
        <Path d="M136 118L154 184L126 170L110 188L100 130Z" fill={theme.primaryBase} />
        <Circle cx={100} cy={90} r={62} fill={icon} />
        <Circle cx={100} cy={90} r={49} fill={theme.colorBGTextHigh} />
        <Path
          d="M100 56l10.4 21.1 23.3 3.4-16.9 16.4 4 23.2L100 109.2l-20.8 10.9 4-23.2-16.9-16.4 23.3-3.4z"
          fill={end}
        />
      </Svg>
    </LinearGradient>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: 12,
    marginHorizontal: 14,
    paddingLeft: 18,
    borderRadius: 12,
    overflow: 'hidden',
  },
  words: { flexShrink: 1 },
  programme: { ...Typography.regularText, ...TextSize.row, color: theme.colorBGTextHigh },
  tier: { ...Typography.boldText, fontSize: 34, lineHeight: 44, color: theme.colorBGTextHigh },
}));
