import { View } from 'react-native';
import { BackButton } from '@/ui/header/BackButton';
import { createStyles } from '@/ui/theme/createStyles';
import { HeadingWords } from './HeadingWords';

interface HeaderWithSubHeadingProps {
  heading: string;
  subHeading: string;
  /** More parameters for the event of the back button. */
  otherBackClickParams?: Readonly<Record<string, unknown>>;
  testID?: string;
  screenName?: string;
}

/** The header of the screens that sell a service. */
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
      <BackButton showBackButton otherBackClickParams={otherBackClickParams} testID={testID} screenName={screenName} />
      <HeadingWords heading={heading} subHeading={subHeading} testID={`${testID}-header-container`} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 60, backgroundColor: theme.surface },
}));
