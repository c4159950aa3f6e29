import { FREE_DELIVERY_NOTE_SOURCE } from '@/contract/catalog';
import { appStrings } from '@/core/appStrings';
import { getDisplayAmount, getFormattedPesos, getShortPesos } from '@/core/values/money';
import { noteTexts as texts } from '@/goods/noteTexts';
import { freeDeliveryMinAmount, singleMissionDelivery } from '@/goods/rules/deliveryDateConstants';

interface Order {
  /** The delivery fee for the cart as it is now. */
  fee: number;
  isFeeAlwaysOn?: boolean;
  cartAmount: number;
  minOrderAmount?: number;
  /** The smallest amount that can be ordered, or 0 if there is no limit. */
  allowedCheckoutAmount?: number;
  source?: string;
  hasSmallOrderFee?: boolean;
  isSingleMission?: boolean;
}

const { minOrderForFreeDelivery, deliveryFee } = singleMissionDelivery;

/** The texts that explain the delivery fee of a cart. */
export const freeDeliveryNote = ({
  fee,
  isFeeAlwaysOn = false,
  cartAmount,
  minOrderAmount = 0,
  allowedCheckoutAmount = 0,
  source,
  hasSmallOrderFee = false,
  isSingleMission = false,
}: Order) => {
  const isLarge = hasSmallOrderFee && cartAmount >= freeDeliveryMinAmount;
  const isMissionDone = isSingleMission && cartAmount >= minOrderForFreeDelivery;
  const value = () => {
    if (isLarge) return appStrings.FREE_DELIVERY;
    if (isSingleMission) return getShortPesos(isMissionDone ? 0 : deliveryFee);
    return getDisplayAmount(fee);
  };
  const canBeSaved = () => {
    if (hasSmallOrderFee) return !isLarge;
    if (isSingleMission) return !isMissionDone;
    return fee > 0 && source !== FREE_DELIVERY_NOTE_SOURCE.CART && !isFeeAlwaysOn;
  };
  const missing = (isSingleMission ? minOrderForFreeDelivery : minOrderAmount) - cartAmount;
  const words = [
    missing > 0 && `${texts.FREE_DELIVERY_WHEN_ADD_MORE}${getFormattedPesos(missing)}.`,
    allowedCheckoutAmount > 0 &&
      `${texts.MINIMUM_SPEND_OF} ${getFormattedPesos(allowedCheckoutAmount)} ${texts.TO_PROCEED}`,
  ];
  return {
    isSmallOrder: hasSmallOrderFee && !isLarge,
    value: value(),
    /** The fee that the owner saves because the order is large enough. */
    savedFee: isMissionDone ? getShortPesos(deliveryFee) : '',
    /** Says how much to add for free delivery. It can be empty. */
    nudge: canBeSaved() ? words.filter(Boolean).join('\n') : '',
  };
};
