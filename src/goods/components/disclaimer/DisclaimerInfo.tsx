import { Text } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** A short notice. A press on it shows more. */
export const DisclaimerInfo = ({ info = '', onPress }: { info?: string; onPress: () => void }) => {
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={styles.line}
      onPress={onPress}
      hitSlop={{ top: 12, bottom: 12 }}
      activeOpacity={0.8}
      accessibilityRole="button"
    >
      <FAIcon icon={iconNames.CIRCLE_INFO} size={14} color={styles.info.color} />
      <Text style={styles.info}>{info}</Text>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  line: { ...Containers.rowStartCenter, gap: 5 },
  info: { ...Typography.regularText, ...TextSize.note, flexShrink: 1, color: theme.textMid },
}));
