import { useState } from 'react';
import { Text, View } from 'react-native';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MerchantRecord } from '@/contract/records/merchant';
import { keyValueStore } from '@/core/keyValueStore';
import { Separator } from '@/ui/components/Separator';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderingMerchantWithAmount } from './OrderingMerchantWithAmount';

interface DeliveryOrderFromProps {
  merchant?: Partial<MerchantRecord>;
  showMerchant?: boolean;
}

/** Shows where an order goes. With `showMerchant`, it also shows the supplier. */
export const DeliveryOrderFrom = ({ merchant, showMerchant = true }: DeliveryOrderFromProps) => {
  const styles = useStyles();
  const [address] = useState(() => keyValueStore.get(storageKeys.ADDRESS));
  const [storeName] = useState(() => keyValueStore.get(storageKeys.STORE_NAME));
  if (showMerchant && !merchant?.id) return null;
  return (
    <View>
      {showMerchant && <OrderingMerchantWithAmount merchant={merchant} />}
      <View style={styles.section}>
        <Text style={styles.title}>{texts.YOUR_STORE}</Text>
        <Text style={styles.text}>{texts.ORDER_WILL_SHIPPED_TO_ADDRESS}</Text>
        <View style={styles.box}>
          <FAIcon icon={iconNames.LOCATION_DOT} size={20} color={styles.text.color} />
          <View style={styles.words}>
            <Text style={styles.name}>{storeName}</Text>
            {address ? <Text style={styles.text}>{address}</Text> : null}
          </View>
        </View>
      </View>
      <Separator type="big" color={styles.gap.backgroundColor} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingTop: 4, paddingBottom: 14, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  box: {
    ...Containers.rowStartCenter,
    gap: 12,
    marginTop: 8,
    padding: 10,
    borderRadius: 12,
    backgroundColor: theme.highlight,
  },
  words: { flex: 1 },
  name: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  gap: { backgroundColor: theme.backgroundColor },
}));
