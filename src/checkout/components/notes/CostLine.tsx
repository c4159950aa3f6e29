import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface CostLineProps {
  icon?: string;
  name: string;
  value?: ReactNode;
}

/** One line about the delivery fee, or about something else that changes an order's total. */
export const CostLine = ({ icon = iconNames.BOX, name, value }: CostLineProps) => {
  const styles = useStyles();
  return (
    <View style={styles.fee}>
      <FAIcon icon={icon} size={16} color={styles.name.color} />
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.amount}>{value}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  fee: { ...Containers.rowStartCenter, gap: 5 },
  name: { ...Typography.regularText, ...TextSize.text, flex: 1, color: theme.textMid },
  amount: { ...Typography.semiBoldText, ...TextSize.text, color: theme.textHigh },
}));
