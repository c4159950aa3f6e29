import { Text, View } from 'react-native';
import { tourTexts as texts } from '@/orders/tourTexts';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import type { OrderStagePage } from './orderStagesEducationPages';

export const OrderStatusEducationModalItem = ({ item }: { item: OrderStagePage }) => {
  const styles = useStyles();
  const { image, title = '', label = '' } = item;
  return (
    <View style={styles.page}>
      <ZTIcons icon={image} />
      <Text style={styles.heading}>{texts.ALAMIN_ANG_STATUS_NG_ORDER}</Text>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  page: { alignItems: 'center' },
  heading: { ...Typography.regularText, ...TextSize.note, marginTop: 20, color: theme.textLow },
  title: { ...Typography.boldText, ...TextSize.header, textAlign: 'center', color: theme.textHigh },
  label: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textLow },
}));
