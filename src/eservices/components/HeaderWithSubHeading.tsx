import { Text, View } from 'react-native';
import { BackButton } from '@/ui/components/BackButton';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface HeaderWithSubHeadingProps {
  heading: string;
  subHeading: string;
  /** Parameters that the event of going back has besides its own. */
  otherBackClickParams?: Readonly<Record<string, unknown>>;
  testID?: string;
  screenName?: string;
}

/** The header of the screens on which a service is sold. */
export const HeaderWithSubHeading = ({
  heading,
  subHeading,
  otherBackClickParams = {},
  testID = '',
  screenName = '',
}: HeaderWithSubHeadingProps) => {
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <BackButton showBackButton color={styles.heading.color} {...{ otherBackClickParams, testID, screenName }} />
      <View style={styles.words} {...getID(`${testID}-header-container`)}>
        <Text style={styles.heading} numberOfLines={1} accessibilityRole="header">
          {heading}
        </Text>
        {subHeading ? (
          <Text style={styles.subHeading} numberOfLines={1}>
            {subHeading}
          </Text>
        ) : null}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 60, backgroundColor: theme.primary },
  // As much room at the right as back takes at the left: the words stand in the middle.
  words: { flex: 1, alignItems: 'center', paddingRight: 56 },
  heading: { ...Typography.boldText, fontSize: 20, lineHeight: 26, color: theme.colorBGTextHigh },
  subHeading: { ...Typography.regularText, fontSize: 13, lineHeight: 18, color: theme.colorBGTextHigh },
}));
