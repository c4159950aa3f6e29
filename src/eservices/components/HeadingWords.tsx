import { Text, View } from 'react-native';
import { fitTitle } from '@/ui/header/fitTitle';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface HeadingWordsProps {
  heading: string;
  subHeading?: string;
  testID?: string;
}

/** The title and subtitle of a service's screen, beside the back button. */
export const HeadingWords = ({ heading, subHeading, testID }: HeadingWordsProps) => {
  const styles = useStyles();
  return (
    <View style={styles.words} {...getID(testID)}>
      <Text
        style={[styles.heading, fitTitle(heading, 0).style]}
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        accessibilityRole="header"
      >
        {heading}
      </Text>
      {subHeading ? (
        <Text style={styles.subHeading} numberOfLines={1}>
          {subHeading}
        </Text>
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  words: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', paddingRight: 14 },
  heading: { ...Typography.boldText, fontSize: 20, lineHeight: 26, color: theme.textHigh },
  subHeading: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
}));
