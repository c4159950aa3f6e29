import { ResultFrame } from '@/checkout/components/results/ResultFrame';
import { NextActionNudgeOrderSuccess } from '@/checkout/components/success/NextActionNudgeOrderSuccess';
import { leaveForHome, trackOrder } from '@/checkout/components/success/waysOn';
import { successTexts as texts } from '@/checkout/successTexts';
import { testIds } from '@/checkout/testIds';
import { iconNames } from '@/contract/iconNames';
import { screenNames } from '@/contract/screenNames';
import { appStrings } from '@/core/appStrings';
import { dateFormats } from '@/core/dateFormats';
import { formatDate } from '@/core/dates';
import type { ScreenProps } from '@/core/feature';
import { LargeButton } from '@/ui/components/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

/** The end of each order: it is placed. */
const OrderSuccess = ({ route: { params } }: ScreenProps<'OrderSuccess'>) => {
  const day = formatDate(params.selectedDeliveryDate, dateFormats.ddddMMMD);
  return (
    <ResultFrame
      screenName={screenNames.OrderCompleteActivity}
      onPressBack={leaveForHome}
      backIcon={{ iconName: iconNames.CLOSE, iconText: appStrings.CLOSE }}
      image={illustrationNames.DELIVERED}
      title={texts.ORDER_PLACED}
      description={day && texts.IT_ARRIVES_ON}
      emphasis={day}
      foot={
        <LargeButton
          label={texts.TRACK_ORDER}
          onPress={() => trackOrder(params.orderData ?? params.response)}
          buttonTestID={testIds.ORDER_SUCCESS_SCREEN.TRACK}
        />
      }
      testID={testIds.ORDER_SUCCESS_SCREEN.PREFIX}
    >
      {params.productsInOrder && <NextActionNudgeOrderSuccess order={params} />}
    </ResultFrame>
  );
};

export default OrderSuccess;
