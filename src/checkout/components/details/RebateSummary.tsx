import { Text, View } from 'react-native';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { isRewardRebateType } from '@/core/eServices/serviceTests';
import { isEmpty } from '@/core/values/isEmpty';
import { getFormattedPesos } from '@/core/values/money';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { DisplaySkuText } from './DisplaySkuText';

interface RebateSummaryProps {
  /** False until the owner has chosen a way to pay. Until then, a dash is shown instead of the coins. */
  isOptionSelected?: boolean;
  rebateValue?: number | string;
}

/** The coins that the owner will earn with a payment. */
export const RebateSummary = ({ isOptionSelected = false, rebateValue = '' }: RebateSummaryProps) => {
  const styles = useStyles();
  const { selectedMerchantData } = usePaymentDetailsSelector();
  const { reward_type, value, discount = 0 } = selectedMerchantData.promoInfo ?? {};
  const selectedOption = isOptionSelected ? 'any' : null;
  const hasRebate = !isEmpty(rebateValue);
  return (
    <View>
      <Text style={styles.title}>{texts.TOKARA_TO_BE_EARNED}</Text>
      <DisplaySkuText
        label={texts.TRANSACTION_REBATES}
        value={hasRebate ? `+ ${getFormattedPesos(rebateValue)}` : ''}
        amountInTokara
        selectedOption={selectedOption}
        amountStyle={hasRebate && styles.earned}
      />
      {isRewardRebateType(reward_type) && (
        <DisplaySkuText
          label={value || ' '}
          value={`+ ${getFormattedPesos(discount)}`}
          hasTagIcon
          amountInTokara
          selectedOption={selectedOption}
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.lead, marginBottom: 4, color: theme.textHigh },
  earned: { color: theme.accentText },
}));
