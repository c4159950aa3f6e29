import { type StyleProp, Text, type TextStyle } from 'react-native';
import { markRuns } from '@/ui/markRuns';
import { Typography } from '@/ui/styles/typography';

interface HighlighterProps {
  /** The text, with its bold words between asterisks. */
  copy?: string;
  style?: StyleProp<TextStyle>;
  /** Takes the place of the bold style. */
  highlightStyle?: StyleProp<TextStyle>;
}

/** Size and colour come from the text around. */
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
