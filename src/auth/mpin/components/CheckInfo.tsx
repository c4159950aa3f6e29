import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getSolidIcon } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const check = getSolidIcon(iconNames.CHECK_CIRCLE);

/** One advantage of a 4-digit password. */
export const CheckInfo = ({ label }: { label: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <FAIcon icon={check} size={20} color={styles.icon.color} />
      <Text style={styles.label}>{label}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartStart, gap: 12 },
  icon: { color: theme.positiveBase },
  label: { ...Typography.regularText, flex: 1, fontSize: 15, lineHeight: 22, color: theme.textHigh },
}));
