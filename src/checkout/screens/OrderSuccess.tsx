import { NextActionNudgeOrderSuccess } from '@/checkout/components/success/NextActionNudgeOrderSuccess';
import { SuccessFrame } from '@/checkout/components/success/SuccessFrame';
import { leaveForHome, trackOrder } from '@/checkout/components/success/waysOn';
import { successTexts as texts } from '@/checkout/successTexts';
import { testIds } from '@/checkout/testIds';
import { dateFormats } from '@/core/dateFormats';
import { formatDate } from '@/core/dates';
import type { ScreenProps } from '@/core/feature';
import { LargeButton } from '@/ui/components/LargeButton';

/** The end of each order: it is placed. */
const OrderSuccess = ({ route: { params } }: ScreenProps<'OrderSuccess'>) => {
  const day = formatDate(params.selectedDeliveryDate, dateFormats.ddddMMMD);
  return (
    <SuccessFrame
      onClose={leaveForHome}
      description={day && texts.IT_ARRIVES_ON}
      emphasis={day}
      foot={
        <LargeButton
          label={texts.TRACK_ORDER}
          onPress={() => trackOrder(params.orderData ?? params.response)}
          buttonTestID={testIds.ORDER_SUCCESS_SCREEN.TRACK}
        />
      }
    >
      {params.productsInOrder && <NextActionNudgeOrderSuccess order={params} />}
    </SuccessFrame>
  );
};

export default OrderSuccess;
