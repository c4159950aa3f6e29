import { Text, View } from 'react-native';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import type { MerchantRecord } from '@/contract/records/merchant';
import { ZTImage } from '@/ui/components/ZTImage';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { DeliveryDateLine } from './DeliveryDateLine';

interface SupplierLineProps {
  merchant?: Partial<MerchantRecord>;
  itemCount: number;
  datePrefix?: string;
  /** The delivery date, if it is known. */
  date?: string;
}

/** The heading above a supplier's goods, with the number of products and the delivery date. */
export const SupplierLine = ({
  merchant = {},
  itemCount,
  datePrefix = texts.DELIVERY_DATE_ON,
  date = '',
}: SupplierLineProps) => {
  const styles = useStyles();
  const { image, name } = merchant;
  return (
    <View style={styles.line}>
      {image ? <ZTImage source={{ uri: String(image) }} customStyles={styles.picture} /> : null}
      <View style={styles.words}>
        <View style={styles.first}>
          <Text style={styles.name} numberOfLines={2}>
            {name}
          </Text>
          <Text style={styles.count}>{`${itemCount} ${itemCount > 1 ? texts.ITEMS : texts.ITEM}`}</Text>
        </View>
        <DeliveryDateLine prefix={datePrefix} date={date} />
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  line: { ...Containers.rowStartCenter, gap: 12, paddingTop: 14, paddingHorizontal: 14 },
  picture: { width: 44, height: 44, borderRadius: 8 },
  words: { flex: 1 },
  first: { ...Containers.rowBetweenStart, gap: 12 },
  name: { ...Typography.semiBoldText, flex: 1, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  count: { ...Typography.regularText, fontSize: 11, lineHeight: 19, color: theme.textMid },
}));
