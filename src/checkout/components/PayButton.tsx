import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { appStrings } from '@/core/appStrings';
import type { AskedTerms, Terms } from '@/services/payments/useTerms';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface PayButtonProps extends Omit<ComponentProps<typeof LargeButton>, 'onPress'> {
  asked: AskedTerms;
  onPay: (terms: Terms) => unknown;
}

/**
 * The button with which the owner agrees to a sum. It waits until the sum is loaded. If loading failed, a press loads
 * the sum again.
 */
export const PayButton = ({ asked, onPay, label, isLoading, isDisabled, ...button }: PayButtonProps) => {
  const styles = useStyles();
  const { terms, isAsking, reload } = asked;
  const hasFailed = !terms && !isAsking;
  return (
    <>
      {hasFailed && <Text style={styles.text}>{texts.SUM_NOT_LOADED}</Text>}
      <LargeButton
        {...button}
        label={hasFailed ? appStrings.TRY_AGAIN : label}
        onPress={() => (terms ? onPay(terms) : reload())}
        isLoading={isLoading || isAsking}
        isDisabled={isDisabled && !hasFailed}
      />
    </>
  );
};

const useStyles = createStyles((theme) => ({
  text: { ...Typography.regularText, ...TextSize.row, textAlign: 'center', color: theme.textMid },
}));
