import { type FeedbackType, GOOD_RATING } from '@/contract/feedback';
import { FEEDBACK_TYPES, ORDER_STATUSES } from '@/contract/orders';
import { feedbackTexts as texts } from '@/orders/feedbackTexts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

export const ORDER_FEEDBACK_CTA_LABEL_PLACED = texts.RATE_MY_ORDER;
export const ORDER_FEEDBACK_CTA_LABEL_DELIVERED = texts.RATE_MY_DELIVERY;
export const ORDER_FEEDBACK_PLACED_BTN_NAME = 'RateOrderPlaced';
export const ORDER_FEEDBACK_DELIVERED_BTN_NAME = 'RateOrderDelivered';

/** After the delivery, the owner rates the delivery. Before that, they rate how ordering went. */
export const feedbackTypeOf = (orderStatus?: string): FeedbackType =>
  orderStatus === ORDER_STATUSES.DELIVERED ? FEEDBACK_TYPES.ORDER_DELIVERED : FEEDBACK_TYPES.ORDER_PLACED;

export const isGoodRating = (stars = 0) => stars >= GOOD_RATING;

/** The picture and the texts that thank the owner for a rating. */
export const getCompleteFeedbackContent = (isPositive: boolean, isDelivered: boolean) =>
  isPositive
    ? {
        image: { imageFile: illustrationNames.SUCCESS },
        title: texts.MARAMING_SALAMAT,
        subtitle: texts.NAGAGALAK_KAMI_NA_MALAMAN,
      }
    : {
        image: { imageFile: illustrationNames.INTERACT_AGENTS },
        title: texts.NAUUNAWAAN_NAMIN_ANG_IYONG_HINAING,
        subtitle: isDelivered ? texts.ASAHAN_NIYO_PO_NA_PATULOY : texts.ASAHAN_NIYO_PO_NA_GINAGAWA,
      };
