import { type StyleProp, Text, type TextStyle } from 'react-native';
import { markRuns } from '@/ui/markRuns';
import { Typography } from '@/ui/styles/typography';

interface HighlighterProps {
  /** The text. Words between asterisks are bold. */
  copy?: string;
  style?: StyleProp<TextStyle>;
  /** Replaces the bold style. */
  highlightStyle?: StyleProp<TextStyle>;
}

/** Bold words keep the size and colour of the text around them. */
const bold = { fontFamily: Typography.boldText.fontFamily };

export const Highlighter = ({ copy = '', style, highlightStyle = bold }: HighlighterProps) => (
  <Text style={style}>
    {markRuns(copy).map(({ text, isMarked }, index) =>
      isMarked ? (
        <Text key={index} style={highlightStyle}>
          {text}
        </Text>
      ) : (
        text
      ),
    )}
  </Text>
);
