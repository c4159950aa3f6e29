import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { supplierTexts } from '@/suppliers/texts';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface DowntimeProps {
  title?: string;
  customStyles?: StyleProp<ViewStyle>;
}

/** Tells the owner that suppliers can’t be paid at the moment. */
export const Downtime = ({ title = supplierTexts.PAY_SUPPLIERS_AND_RIMBO, customStyles }: DowntimeProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.notice, customStyles]}>
      <FAIcon icon="gear" size={20} color={styles.title.color} />
      <Text style={styles.title}>{title}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  notice: {
    ...Containers.rowStartCenter,
    alignSelf: 'center',
    gap: 10,
    width: '95%',
    minHeight: 42,
    marginVertical: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.borderSecondary1,
    backgroundColor: theme.highlight,
  },
  title: { ...Typography.regularText, ...TextSize.note, flex: 1, color: theme.textMid },
}));
