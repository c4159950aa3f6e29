import { Text, View } from 'react-native';
import { dialogTexts as texts } from '@/cart/dialogTexts';
import { iconNames } from '@/contract/names/iconNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { minimumTexts } from '@/goods/minimumTexts';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Dialog } from '@/ui/modals/Dialog';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ChangeMerchantModalProps {
  merchant: Partial<Pick<MerchantRecord, 'name' | 'minimum_order' | 'earliest_delivery_day'>>;
  onProceedPressed?: () => void;
  onCloseModal: () => void;
}

/** Shows the other supplier's minimum order and earliest delivery, before the owner switches to that supplier. */
export const ChangeMerchantModal = ({ merchant, onProceedPressed, onCloseModal }: ChangeMerchantModalProps) => {
  const styles = useStyles();
  const { name = '', minimum_order = '', earliest_delivery_day = '' } = merchant;
  const detail = (icon: string, label: string, value: string) => (
    <View style={styles.detail}>
      <FAIcon icon={icon} size={20} color={styles.label.color} />
      <View style={styles.words}>
        <Text style={styles.label}>{`${label}: `}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    </View>
  );
  return (
    <Dialog
      isDark
      animationType="fade"
      onCloseModal={null}
      onRequestClose={onCloseModal}
      picture={<FAIcon icon={iconNames.CIRCLE_EXCLAMATION} size={36} color={styles.sign.color} />}
      title={`${texts.IKAW_AY_LILIPAT_SA}\n ${name}`}
      message={texts.DELIVERY_AMOUNT_AND_TIME_MAY_CHANGE}
      primary={{ label: appStrings.CONTINUE, onPress: onProceedPressed }}
      secondary={{ label: appStrings.GO_BACK_SMALL, onPress: onCloseModal }}
    >
      <View style={styles.details}>
        <Text style={styles.name}>{name}</Text>
        {detail(
          iconNames.TRUCK_FAST,
          minimumTexts.EARLIEST_DELIVERY,
          formatDate(earliest_delivery_day, dateFormats.dddMMMD),
        )}
        {detail(iconNames.MONEY_BILL, appStrings.MINIMUM_ORDER, getFormattedPesos(minimum_order))}
      </View>
    </Dialog>
  );
};

const useStyles = createStyles((theme) => ({
  sign: { color: theme.warningText },
  details: { alignSelf: 'stretch', gap: 12, marginTop: 16 },
  name: { ...Typography.boldText, ...TextSize.lead, textAlign: 'center', color: theme.textHigh },
  detail: { ...Containers.rowStartCenter, gap: 12 },
  words: { flex: 1 },
  label: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  value: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
}));
