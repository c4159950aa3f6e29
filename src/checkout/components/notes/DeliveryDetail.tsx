import { Text, View } from 'react-native';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface DeliveryDetailProps {
  icon?: string;
  label?: string;
  description: string;
  /** The amount for free delivery. It isn't shown, but if it is set, the texts are in a coloured box. */
  freeDelAmount?: number;
}

/** One fact about a supplier's delivery. */
export const DeliveryDetail = ({ icon, label, description, freeDelAmount }: DeliveryDetailProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {icon ? <FAIcon icon={icon} size={20} color={styles.icon.color} /> : null}
      <View style={[styles.words, freeDelAmount !== undefined && styles.box]}>
        {label ? <Text style={styles.label}>{label}</Text> : null}
        <Text style={styles.description}>{description}</Text>
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, gap: 10 },
  icon: { color: theme.textMid },
  words: { flex: 1 },
  box: { paddingVertical: 6, paddingHorizontal: 10, borderRadius: 10, backgroundColor: theme.highlight },
  label: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  description: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
}));
