import { Text, View } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface AccountInfoProps {
  label: string;
  value?: string;
  /** If true, session recordings don't show this row. */
  isMasked?: boolean;
}

export const AccountInfo = ({ label, value, isMasked = true }: AccountInfoProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row} {...getFullStoryClass(isMasked)}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
};

interface VerificationInfoProps {
  label: string;
  value?: string;
  handleClick: () => void;
}

/** A row for a detail that the owner can add or change, such as the password. */
export const VerificationInfo = ({ label, value, handleClick }: VerificationInfoProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <TouchableOpacity style={styles.way} onPress={handleClick} hitSlop={12} accessibilityRole="button">
        <Text style={[styles.value, styles.link]}>{value}</Text>
        <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.link.color} />
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
  label: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  value: { ...Typography.semiBoldText, ...TextSize.row, flex: 2, textAlign: 'right', color: theme.textHigh },
  way: { flex: 2, flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { color: theme.textPrimary },
}));
