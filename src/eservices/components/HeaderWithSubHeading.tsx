import { Text, View } from 'react-native';
import { BackButton } from '@/ui/components/BackButton';
import { fitTitle } from '@/ui/header/fitTitle';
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
      <BackButton showBackButton {...{ otherBackClickParams, testID, screenName }} />
      <View style={styles.words} {...getID(`${testID}-header-container`)}>
        <Text style={[styles.heading, fitTitle(heading, 0).style]} numberOfLines={1} accessibilityRole="header">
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
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 60, backgroundColor: theme.surface },
  words: { flex: 1, paddingRight: 14 },
  heading: { ...Typography.boldText, fontSize: 20, lineHeight: 26, color: theme.textHigh },
  subHeading: { ...Typography.regularText, fontSize: 13, lineHeight: 18, color: theme.textMid },
}));
