import { Text, TouchableOpacity, View } from 'react-native';
import { minimumTexts } from '@/cart/minimumTexts';
import { DeliveryDetail } from '@/checkout/components/notes/DeliveryDetail';
import { MerchantDeliveryDatesCard } from '@/checkout/components/notes/MerchantDeliveryDatesCard';
import { iconNames } from '@/contract/iconNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import { ZTImage } from '@/ui/components/ZTImage';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface MerchantDetailsNudgeProps {
  merchant: Partial<MerchantRecord>;
  /** As it is to be read. */
  deliveryDate?: string;
  onPress?: () => void;
  isNextDayAvailable?: boolean;
}

/** When a supplier can deliver next, and how far its cart is from its least order. */
export const MerchantDetailsNudge = ({
  merchant,
  deliveryDate,
  onPress,
  isNextDayAvailable = false,
}: MerchantDetailsNudgeProps) => {
  const styles = useStyles();
  const day = isNextDayAvailable ? appStrings.BUKAS : deliveryDate;
  const heading = () => (
    <View style={styles.heading}>
      <View style={styles.supplier}>
        {merchant.image ? <ZTImage source={{ uri: String(merchant.image) }} customStyles={styles.logo} /> : null}
        <Text style={styles.name} numberOfLines={2}>
          {merchant.name}
        </Text>
      </View>
      {day ? (
        <DeliveryDetail icon={iconNames.TRUCK_FAST} label={minimumTexts.EARLIEST_DELIVERY} description={day} />
      ) : null}
    </View>
  );
  return (
    <TouchableOpacity onPress={onPress} disabled={!onPress} activeOpacity={0.8}>
      <MerchantDeliveryDatesCard
        merchant={merchant}
        showHeading={false}
        showDeliveryDate={false}
        customHeading={heading}
      />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  heading: { gap: 12 },
  supplier: { ...Containers.rowStartCenter, gap: 12 },
  logo: { width: 32, height: 32, borderRadius: 8 },
  name: { ...Typography.boldText, flex: 1, fontSize: 15, lineHeight: 20, color: theme.textHigh },
}));
