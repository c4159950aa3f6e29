import { Text, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { texts } from '@/rewards/missions/texts';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

/** A picture of the insurance that stores get as the reward of the gold tier. */
export const RewardPicture = ({ height }: { height: number }) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={[styles.picture, { minHeight: height }]}>
      <View style={styles.words}>
        <Text style={styles.title} maxFontSizeMultiplier={1.3}>
          {texts.GOLD_IS_INSURED}
        </Text>
        <Text style={styles.text}>{texts.YOU_AND_YOUR_FAMILY}</Text>
      </View>
      <Svg width={height * 0.9} height={height} viewBox="0 0 180 200" aria-hidden>
        <Circle cx={92} cy={100} r={84} fill={theme.accentBase} fillOpacity={0.6} />
        <Path d="M92 34L142 52V98C142 134 120 156 92 168C64 156 42 134 42 98V52Z" fill={theme.colorBGTextHigh} />
        <Path d="M92 34L142 52V98C142 134 120 156 92 168Z" fill={theme.SILVERTierIcon} />
        <Path
          d="M68 102L86 120L118 84"
          fill="none"
          stroke={theme.accentBase}
          strokeWidth={13}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <G stroke={theme.darkWarning} strokeWidth={1.5}>
          {[0, 1, 2].map((coin) => (
            <Rect
              key={coin}
              x={130}
              y={162 - 10 * coin}
              width={32}
              height={10}
              rx={3}
              fill={coin === 1 ? theme.warningLight : theme.warningBase}
            />
          ))}
        </G>
      </Svg>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  picture: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 18,
    overflow: 'hidden',
    backgroundColor: theme.accentDark,
  },
  words: { flex: 1, gap: 4, paddingVertical: 8 },
  title: { ...Typography.boldText, fontSize: 22, lineHeight: 30, color: theme.colorBGTextHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.colorBGTextHigh },
}));
