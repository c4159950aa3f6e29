import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { cardEdge } from '@/ui/styles/cardEdge';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface TicketProps {
  /** Stands above the reward. */
  picture?: ReactNode;
  reward?: string;
  title: string;
  text?: string;
  /** Shows how close the store is to the reward. */
  progress?: ReactNode;
  /** The bottom part, with the button. It can also show the last day of the offer. */
  foot?: ReactNode;
  /** A strip below the ticket that looks as if one could tear it off. `stripColor` is its background. */
  strip?: ReactNode;
  stripColor?: ColorValue;
  onPress?: () => void;
  /** The colour behind the ticket. It shows in the round cuts at the ticket's edge. */
  cornerBgColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/**
 * A reward that the store can earn, drawn as a ticket. The left part shows the reward. The right part shows what the
 * store has to do.
 */
export const Ticket = ({
  picture,
  reward,
  title,
  text,
  progress,
  foot,
  strip,
  stripColor,
  onPress,
  cornerBgColor,
  style,
  testId,
}: TicketProps) => {
  const styles = useStyles();
  const notch = [styles.notch, cornerBgColor !== undefined && { backgroundColor: cornerBgColor }];
  const words = (
    <>
      <Text style={styles.title} numberOfLines={lineLimit(2)}>
        {title}
      </Text>
      {Boolean(text) && (
        <Text style={styles.text} numberOfLines={lineLimit(2)}>
          {text}
        </Text>
      )}
      {progress}
    </>
  );
  return (
    <TouchableOpacity
      style={[styles.ticket, style]}
      activeOpacity={0.8}
      onPress={onPress}
      disabled={!onPress}
      // For screen readers, only the text is a button, because the bottom part may have its own button.
      accessible={false}
      focusable={false}
      {...getID(testId)}
    >
      <View style={styles.main}>
        <View style={styles.stub}>
          {picture}
          <Text
            style={[styles.reward, (reward?.length ?? 0) > 8 && styles.longReward]}
            numberOfLines={2}
            maxFontSizeMultiplier={1.1}
          >
            {reward}
          </Text>
        </View>
        <View style={styles.seam} />
        <View style={[notch, styles.middle, styles.top]} />
        {!strip && <View style={[notch, styles.middle, styles.bottom]} />}
        <View style={styles.body}>
          {onPress ? (
            <TouchableOpacity style={styles.words} activeOpacity={0.8} onPress={onPress} accessibilityRole="button">
              {words}
            </TouchableOpacity>
          ) : (
            words
          )}
          {foot && <View style={styles.foot}>{foot}</View>}
        </View>
      </View>
      {strip && (
        <View style={[styles.strip, stripColor !== undefined && { backgroundColor: stripColor }]}>
          {strip}
          <View style={[notch, styles.top, styles.left]} />
          <View style={[notch, styles.top, styles.right]} />
        </View>
      )}
    </TouchableOpacity>
  );
};

const stubWidth = 72;

const useStyles = createStyles((theme) => ({
  ticket: { ...cardEdge(theme), overflow: 'hidden', backgroundColor: theme.highlight },
  main: { flexDirection: 'row', flexGrow: 1, minHeight: 84 },
  stub: { alignItems: 'center', justifyContent: 'center', width: stubWidth, gap: 4, paddingHorizontal: 4 },
  reward: { ...Typography.boldText, fontSize: 14, lineHeight: 19, textAlign: 'center', color: theme.textHigh },
  longReward: { ...TextSize.note },
  seam: { width: 0, marginVertical: 10, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: theme.borderPrimary },
  notch: {
    position: 'absolute',
    width: 15,
    height: 15,
    borderWidth: 1,
    borderColor: theme.borderTertiary,
    borderRadius: 8,
    backgroundColor: theme.surface,
  },
  middle: { left: stubWidth - 7 },
  top: { top: -9 },
  bottom: { bottom: -9 },
  left: { left: -9 },
  right: { right: -9 },
  body: { flex: 1, justifyContent: 'center', gap: 2, paddingVertical: 9, paddingHorizontal: 13 },
  words: { gap: 2 },
  title: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    marginTop: 4,
  },
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    minHeight: 36,
    paddingVertical: 7,
    paddingHorizontal: 13,
    borderTopWidth: 1,
    borderColor: theme.borderPrimary,
  },
}));
