import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { cardRow } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface IntroductionRowProps {
  /** Shown on the left. */
  picture: ReactNode;
  /** Small words above the text. */
  overline?: string;
  heading?: string;
  text?: string;
  note?: string;
  testID: string;
}

/** A picture with a short text, on a page that introduces the app. */
export const IntroductionRow = ({ picture, overline, heading, text, note, testID }: IntroductionRowProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row} accessible {...getID(testID)}>
      {picture}
      <View style={styles.words}>
        {overline ? <Text style={styles.overline}>{overline}</Text> : null}
        {heading ? <Text style={styles.heading}>{heading}</Text> : null}
        {text ? <Text style={styles.text}>{text}</Text> : null}
        {note ? <Text style={styles.note}>{note}</Text> : null}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...cardRow(theme), gap: 14 },
  words: { flex: 1 },
  overline: { ...Typography.boldText, ...TextSize.note, color: theme.textLow },
  heading: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  text: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
}));
