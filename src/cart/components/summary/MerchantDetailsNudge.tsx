import { Text, View } from 'react-native';
import { PartlyColoredText } from '@/checkout/components/summary/PartlyColoredText';
import { iconNames } from '@/contract/names/iconNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import { minimumTexts } from '@/goods/minimumTexts';
import { cartProgress } from '@/goods/rules/cart/cartProgress';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { IconDisc } from '@/ui/components/IconDisc';
import { ZTImage } from '@/ui/components/ZTImage';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface MerchantDetailsNudgeProps {
  merchant: Partial<MerchantRecord>;
  /** The delivery date, already in the form that the owner sees. */
  deliveryDate?: string;
  onPress?: () => void;
  isNextDayAvailable?: boolean;
}

/** Shows a supplier's next delivery date, and how much the cart lacks for the minimum order and for free delivery. */
export const MerchantDetailsNudge = ({
  merchant,
  deliveryDate,
  onPress,
  isNextDayAvailable = false,
}: MerchantDetailsNudgeProps) => {
  const styles = useStyles();
  const { mainText, subText, progress } = cartProgress(merchant, useCartDataPerMerchant({ merchantId: merchant.id }));
  const day = isNextDayAvailable ? appStrings.BUKAS : deliveryDate;
  return (
    <TouchableOpacity
      style={styles.card}
      onPress={onPress}
      disabled={!onPress}
      activeOpacity={0.8}
      accessibilityRole={onPress ? 'button' : 'none'}
    >
      <View style={styles.row}>
        {merchant.image ? <ZTImage source={{ uri: String(merchant.image) }} customStyles={styles.logo} /> : null}
        <Text style={styles.name} numberOfLines={2}>
          {merchant.name}
        </Text>
      </View>
      {day ? (
        <View style={styles.row}>
          <IconDisc icon={iconNames.TRUCK_FAST} size={32} iconSize={18} />
          <Text style={styles.delivery}>
            {`${isNextDayAvailable ? appStrings.NEXT_DELIVERY : minimumTexts.EARLIEST_DELIVERY}: `}
            <Text style={styles.day}>{day}</Text>
          </Text>
        </View>
      ) : null}
      {mainText ? (
        <View style={styles.progress}>
          <PartlyColoredText mainText={mainText} subText={subText} textColor={styles.main.color} />
          {progress !== undefined && (
            <View style={styles.track}>
              <View style={[styles.bar, progress === 1 && styles.reached, { width: `${progress * 100}%` }]} />
            </View>
          )}
        </View>
      ) : null}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), gap: 12, padding: 12, backgroundColor: theme.surface },
  row: { ...Containers.rowStartCenter, gap: 12 },
  logo: { width: 32, height: 32, borderRadius: 8 },
  name: { ...Typography.boldText, flex: 1, fontSize: 15, lineHeight: 20, color: theme.textHigh },
  delivery: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  day: { ...Typography.semiBoldText, fontSize: 13, color: theme.textHigh },
  progress: { gap: 8 },
  main: { color: theme.textHigh },
  track: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: theme.highlight },
  bar: { height: 6, borderRadius: 3, backgroundColor: theme.warningBase },
  reached: { backgroundColor: theme.accentBase },
}));
