import { Text, View } from 'react-native';
import { DisplaySkuText } from '@/checkout/components/details/DisplaySkuText';
import { getFormattedPesos } from '@/core/values/money';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { offerTexts as texts } from '@/vouchers/offerTexts';

/** The coins that the owner gets for using a coupon. */
export const PromoRebate = ({ promoRebate }: { promoRebate?: number | string }) => {
  const styles = useStyles();
  return (
    <View>
      <DisplaySkuText label={texts.LOVARA_PROMO_CASHBACK} value={promoRebate} amountInTokara selectedOption="any" />
      <Text style={styles.note}>{texts.rebateText(getFormattedPesos(promoRebate))}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
}));
