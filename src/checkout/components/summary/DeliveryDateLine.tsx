import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export const DeliveryDateLine = ({ prefix, date }: { prefix: string; date: string }) => {
  const styles = useStyles();
  if (!date) return null;
  return (
    <View style={styles.line}>
      <FAIcon icon={iconNames.TRUCK} size={16} color={styles.truck.color} />
      <Text style={styles.words}>
        {prefix}
        <Text style={styles.date}>{date}</Text>
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  line: { ...Containers.rowStartStart, gap: 5 },
  truck: { color: theme.textMid },
  words: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  date: { ...Typography.semiBoldText, fontSize: 13, color: theme.textHigh },
}));
