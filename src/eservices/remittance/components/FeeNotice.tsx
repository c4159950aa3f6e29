import { Text, View } from 'react-native';
import type { ProcessingFeeData } from '@/contract/records/remittance';
import { getFormattedPesos } from '@/core/values/money';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import type { Loaded } from '@/services/requests/useLoad';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const { MESSAGES, LOADING_MESSAGES } = ESERVICE_MERCHANT_DATA.finance;

interface FeeNoticeProps {
  fee: Loaded<ProcessingFeeData>;
  /** True if the store's coins and its credit are both too low. */
  isShort: boolean;
}

/** Shows the fee and the total of a remittance, below the entries. */
export const FeeNotice = ({ fee, isShort }: FeeNoticeProps) => {
  const styles = useStyles();
  if (fee.status !== 'loaded') {
    if (fee.status === 'failed')
      return <LoadFailed isSmall text={fee.refusal ?? texts.FEE_NOT_LOADED} onTryAgain={fee.reload} />;
    return <Text style={styles.text}>{LOADING_MESSAGES.FETCHING_PROCESSING_FEE}</Text>;
  }
  const { processingFee, smsFee, total } = fee.data;
  const fees = getFormattedPesos(processingFee + smsFee);
  return (
    <View style={styles.box} accessibilityLiveRegion="polite">
      <Text style={styles.text}>{MESSAGES.PROCESSING_MESSAGE(fees, getFormattedPesos(total))}</Text>
      {isShort && <Text style={styles.trouble}>{MESSAGES.NOT_ENOUGH_COINS_OR_LEDRA}</Text>}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  box: { gap: 4, padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.textHigh },
  trouble: { ...Typography.semiBoldText, ...TextSize.text, color: theme.errorText },
}));
