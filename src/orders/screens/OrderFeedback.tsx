import { useState } from 'react';
import { FEEDBACK_TYPES } from '@/contract/orders';
import type { ScreenProps } from '@/core/feature';
import { resetToApp } from '@/core/navigation';
import { FeedbackForm } from '@/orders/components/feedback/FeedbackForm';
import { FeedbackThanks } from '@/orders/components/feedback/FeedbackThanks';
import { feedbackTypeOf } from '@/orders/rules/orderFeedbackConstants';

type FormType = NonNullable<ScreenProps<'OrderFeedback'>['route']['params']['type']>;

const thanksFor = (isPositive = false): FormType => (isPositive ? 2 : 3);

/** Asks the owner to rate an order, or thanks them for the rating. */
const OrderFeedback = ({ route: { params }, navigation }: ScreenProps<'OrderFeedback'>) => {
  const { isAnswered, isPositive, order = {} } = params;
  const key = JSON.stringify(order);
  // A link can open another order on this screen. So remember which order was rated.
  const [rated, setRated] = useState<{ key: string; type: FormType }>();
  const type = rated?.key === key ? rated.type : (params.type ?? (isAnswered ? thanksFor(isPositive) : 1));
  const kind = feedbackTypeOf(order.orderStatus);
  const leave = () => (navigation.canGoBack() ? navigation.goBack() : resetToApp());
  if (type === 1) {
    return (
      <FeedbackForm
        key={key}
        kind={kind}
        referenceId={order.referenceId ?? ''}
        onRated={(isGood) => setRated({ key, type: thanksFor(isGood) })}
        onLeave={leave}
      />
    );
  }
  return (
    <FeedbackThanks
      isPositive={type === 2}
      isDelivered={kind === FEEDBACK_TYPES.ORDER_DELIVERED}
      order={order}
      onLeave={leave}
    />
  );
};

export default OrderFeedback;
