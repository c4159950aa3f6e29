import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { IconLabel } from '@/ui/components/IconLabel';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface NotSavedProps {
  /** The reason why the entry wasn't saved. Empty if there was no failure. */
  reason: string;
  testID?: string;
}

/** Says above the button why an entry wasn't saved. */
export const NotSaved = ({ reason, testID }: NotSavedProps) => {
  const styles = useStyles();
  if (!reason) return null;
  return (
    <View accessibilityLiveRegion="polite" {...getID(testID)}>
      <IconLabel
        source={iconNames.CIRCLE_EXCLAMATION}
        size={16}
        color={styles.reason.color}
        label={reason}
        textStyle={styles.reason}
        containerStyle={styles.row}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { justifyContent: 'center', gap: 6 },
  reason: { ...Typography.semiBoldText, ...TextSize.row, flexShrink: 1, color: theme.errorText },
}));
