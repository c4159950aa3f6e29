import { ResultFrame } from '@/checkout/components/ResultFrame';
import { resultTexts as texts } from '@/checkout/resultTexts';
import { testIds } from '@/checkout/testIds';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

/** Shown if an order wasn't sent, or if the app doesn't know whether it was placed. */
const ConnectionIssueScreen = ({ navigation, route: { params } }: ScreenProps<'ConnectionIssueScreen'>) => {
  const { isNotKnown, reason, reference, connectionIssuePlaceOrderAgain } = params;
  /** Tries again on the previous screen, because the owner can see the order's sums there. */
  const tryAgain = () => {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    connectionIssuePlaceOrderAgain?.();
  };
  return (
    <ResultFrame
      // Once the end of an open order is known, it is a new result that the owner has to read.
      key={String(isNotKnown)}
      screenName="ConnectionIssueScreen"
      onPressBack={navigation.goBack}
      image={isNotKnown ? illustrationNames.PENDING : illustrationNames.SYSTEM_ERROR}
      title={isNotKnown ? texts.ORDER_NOT_KNOWN : texts.ORDER_NOT_SENT}
      description={
        isNotKnown ? (reason ?? texts.LOOKED_UP_FIRST) : `${reason ?? texts.NO_CONNECTION} ${texts.NOTHING_PAID}`
      }
      foot={
        <LargeButton
          label={appStrings.TRY_AGAIN}
          onPress={tryAgain}
          buttonTestID={testIds.CONNECTION_ISSUE_SCREEN.TRY_AGAIN}
        />
      }
      reference={reference}
      testID={testIds.CONNECTION_ISSUE_SCREEN.PREFIX}
    />
  );
};

export default ConnectionIssueScreen;
