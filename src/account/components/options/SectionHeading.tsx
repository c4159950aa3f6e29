import { useEffect } from 'react';
import { Text } from 'react-native';
import { view_section } from '@/analytics/events/popups';
import { screenNames } from '@/contract/names/screenNames';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export const SectionHeading = ({ label, section }: { label: string; section: string }) => {
  const styles = useStyles();
  useEffect(
    () => view_section({ parameters: { current_screen_name: screenNames.AccountActivity, section } }),
    [section],
  );
  return (
    <Text style={styles.heading} accessibilityRole="header">
      {label}
    </Text>
  );
};

const useStyles = createStyles((theme) => ({
  heading: {
    ...Typography.boldText,
    ...TextSize.lead,
    paddingTop: 12,
    paddingBottom: 4,
    paddingHorizontal: 14,
    color: theme.textHigh,
    backgroundColor: theme.surface,
  },
}));
