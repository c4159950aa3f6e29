import { memo } from 'react';
import { Text, View } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { setStartTimeAndNavigate } from '@/analytics/setStartTimeAndNavigate';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ServiceSale } from '@/contract/records/eServicePayment';
import { appStrings } from '@/core/appStrings';
import { currencySign } from '@/core/settings/currency';
import { saleTime } from '@/eservices/sales/rules/saleDays';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { StatusPill } from './StatusPill';

/** A sale in the list. A press opens its details. */
export const TransactionItem = memo(({ transaction }: { transaction: ServiceSale }) => {
  const styles = useStyles();
  const { id, provider_name, provider_image, product_offering, product_config_code, account_number } = transaction;
  const open = () =>
    setStartTimeAndNavigate({
      screenName: 'DUriduTransactionDetail',
      params: { order_id: String(id), provider_name },
      ttiStartKey: storageKeys.TTI_START_TXN_HISTORY_DETAIL,
    });
  return (
    <TouchableOpacity
      style={styles.row}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={open}
      {...getID(`sale-${id}`)}
    >
      <ZTImage isFastImage source={{ uri: provider_image }} customStyles={styles.logo} resizeMode="contain" />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={lineLimit(1)}>
            {provider_name}
          </Text>
          <StatusPill status={transaction.app_status} />
        </View>
        <View style={styles.line}>
          <Text style={[styles.text, styles.grow]}>{product_offering}</Text>
          {account_number ? (
            <Text style={styles.text} {...getFullStoryClass()}>
              {account_number}
            </Text>
          ) : null}
        </View>
        {product_config_code ? <Text style={styles.text}>{product_config_code}</Text> : null}
        <View style={styles.line}>
          <Text style={styles.text}>{appStrings.AMOUNT}</Text>
          <Text style={styles.amount}>{`${currencySign} ${transaction.total_amount_paid ?? ''}`}</Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.time}>{saleTime(transaction)}</Text>
          <FAIcon icon={iconNames.ARROW_RIGHT} size={14} color={styles.arrow.color} />
        </View>
      </View>
    </TouchableOpacity>
  );
});

const useStyles = createStyles((theme) => ({
  row: {
    ...cardEdge(theme),
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 14,
    marginBottom: 8,
    padding: 12,
    backgroundColor: theme.surface,
  },
  logo: { width: 40, height: 40, borderRadius: 8, backgroundColor: theme.colorBGTextHigh },
  words: { flex: 1, gap: 4 },
  line: { ...Containers.rowBetweenCenter, gap: 8 },
  grow: { flex: 1 },
  name: { ...Typography.semiBoldText, flex: 1, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  amount: { ...Typography.boldText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  time: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  arrow: { color: theme.primaryBase },
}));
