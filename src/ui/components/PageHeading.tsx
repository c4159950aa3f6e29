import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface PageHeadingProps {
  picture?: ReactNode;
  title: string;
  text?: ReactNode;
  /** The most important words, in bold at the end of the text. */
  emphasis?: string;
}

/** The heading of a page: a picture, a title and a sentence. */
export const PageHeading = ({ picture, title, text, emphasis }: PageHeadingProps) => {
  const styles = useStyles();
  return (
    <View style={styles.heading}>
      {picture && <View style={styles.picture}>{picture}</View>}
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {text ? (
        <Text style={styles.text}>
          {text}
          {emphasis && <Text style={styles.emphasis}>{` ${emphasis}`}</Text>}
        </Text>
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  heading: { alignItems: 'center' },
  picture: { marginBottom: 16 },
  title: { ...Typography.boldText, ...TextSize.page, textAlign: 'center', color: theme.textHigh },
  text: {
    ...Typography.regularText,
    ...TextSize.lead,
    maxWidth: 300,
    marginTop: 4,
    textAlign: 'center',
    color: theme.textMid,
  },
  emphasis: { ...Typography.boldText, fontSize: 15, color: theme.textHigh },
}));
