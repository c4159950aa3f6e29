import { useState } from 'react';
import { Text } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ResultFrame } from '@/checkout/components/results/ResultFrame';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { iconNames } from '@/contract/iconNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { paymentTexts as texts } from '@/eservices/paymentTexts';
import { ResultSummary } from '@/eservices/result/components/ResultSummary';
import { useWaysOn } from '@/eservices/result/components/useWaysOn';
import { resultWords } from '@/eservices/result/rules/resultWords';
import { summaryRows } from '@/eservices/result/rules/summaryRows';
import { getTransactionStatusScreenName } from '@/eservices/rules/statusScreens';
import { LargeButton } from '@/ui/components/LargeButton';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** How the payment of a service ended, and the ways on. */
const TransactionStatusScreen = ({ route: { params }, navigation }: ScreenProps<'TransactionStatusScreen'>) => {
  const styles = useStyles();
  const { eServiceType = '', statusInfo = {} } = params;
  const { selectedMerchantData } = usePaymentDetailsSelector();
  // The next purchase may begin while this screen is still open below.
  const [purchase] = useState(selectedMerchantData);
  const biller = purchase.selectedMerchant?.name;
  const { screen = '' } = getTransactionStatusScreenName({ eServiceType, statusInfo, biller });
  const { first, second, leave } = useWaysOn(params, navigation);

  const pressed = (button_name: string, go: () => void) => () => {
    click_button({ parameters: { button_name, current_screen_name: screen } });
    go();
  };
  return (
    <ResultFrame
      {...resultWords({ eServiceType, statusInfo, biller })}
      screenName={screen}
      onPressBack={pressed('BACK', leave)}
      backIcon={{ iconName: iconNames.XMARK, iconText: appStrings.CLOSE }}
      testID="service-result"
      foot={
        <>
          <LargeButton
            label={first.label}
            onPress={pressed(first.button, first.go)}
            buttonTestID="service-result-first-btn"
          />
          {second && (
            <LargeButton
              isPlain
              label={second.label}
              onPress={pressed(second.button, second.go)}
              buttonTestID="service-result-second-btn"
            />
          )}
        </>
      }
    >
      {statusInfo.isEarlier && <Text style={styles.note}>{texts.IS_EARLIER}</Text>}
      <ResultSummary rows={summaryRows(params, purchase)} />
    </ResultFrame>
  );
};

export default TransactionStatusScreen;

const useStyles = createStyles((theme) => ({
  note: {
    ...Typography.regularText,
    padding: 12,
    fontSize: 13,
    lineHeight: 22,
    borderRadius: 12,
    backgroundColor: theme.warningBG,
    color: theme.warningText,
  },
}));
