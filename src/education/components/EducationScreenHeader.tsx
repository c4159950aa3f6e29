import { Text, View } from 'react-native';
import { WordMark } from '@/ui/components/WordMark';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface EducationScreenHeaderProps {
  headerTitle?: string;
  testID?: string;
}

/** The app's logo and name, with a greeting under them. */
export const EducationScreenHeader = ({ headerTitle = '', testID = '' }: EducationScreenHeaderProps) => {
  const styles = useStyles();
  return (
    <View style={styles.column} {...getID(testID)}>
      <WordMark size={40} />
      <Text style={styles.title} {...getID(testID && `${testID}-title`)}>
        {headerTitle}
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  column: { alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  title: { ...Typography.mediumText, ...TextSize.lead, textAlign: 'center', color: theme.textMid },
}));
