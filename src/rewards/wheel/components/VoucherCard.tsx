import { Text, View } from 'react-native';
import { useClickPromoVoucher } from '@/analytics/events/promotions';
import { screenHistory } from '@/analytics/screenHistory';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export interface WonVoucher {
  promo_id?: string;
  promo_code?: string;
  promo_value?: string;
  promo_description?: string;
  promo_urgency_text?: string;
  rule_type?: string;
}

interface VoucherCardProps {
  meta: WonVoucher;
  rewardImage?: string;
  onPress: () => void;
}

/** A voucher that the owner has won. */
export const VoucherCard = ({ meta, rewardImage, onPress }: VoucherCardProps) => {
  const styles = useStyles();
  const { runEventClickPromoVoucherItem } = useClickPromoVoucher();
  const { promo_id = '', promo_code, promo_value, promo_description, promo_urgency_text, rule_type } = meta;
  const press = () => {
    onPress();
    runEventClickPromoVoucherItem({
      parameters: {
        promo_id,
        voucherApplied: false,
        current_screen_name: screenHistory().currentScreen,
        promo_type: rule_type,
      },
    });
  };
  return (
    <TouchableOpacity style={styles.card} activeOpacity={0.8} onPress={press} accessibilityRole="button">
      <View style={styles.top}>
        <ZTImage source={{ uri: rewardImage }} customStyles={styles.picture} />
        <View style={styles.words}>
          <View style={styles.code}>
            <FAIcon icon={iconNames.TAG} size={14} color={styles.value.color} />
            <Text style={styles.codeText}>{promo_code}</Text>
          </View>
          <Text style={styles.description}>
            <Text style={styles.value}>{promo_value}</Text>
            {promo_description}
          </Text>
        </View>
      </View>
      {promo_urgency_text ? <Text style={styles.urgency}>{promo_urgency_text}</Text> : null}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: { width: '78%', borderRadius: 12, overflow: 'hidden', backgroundColor: theme.colorBGTextHigh },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: { width: 50, height: 50 },
  words: { flex: 1, gap: 2 },
  code: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  codeText: { ...Typography.semiBoldText, ...TextSize.row, color: theme.lightBGMid },
  description: { ...Typography.boldText, fontSize: 14, lineHeight: 22, color: theme.lightBGHigh },
  value: { fontSize: 17, color: theme.lightBGHighlight },
  urgency: {
    ...Typography.semiBoldText,
    ...TextSize.note,
    padding: 8,
    textAlign: 'center',
    color: theme.colorBGTextHigh,
    backgroundColor: theme.accentDark,
  },
}));
