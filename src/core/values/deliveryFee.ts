import type { DeliveryDate } from '@/contract/records/order';

interface FreeDelivery {
  hasExistingOrder?: boolean;
  hasMetMinAmount?: boolean;
  /** True if the merchant is Zentaro, the maker of the app. */
  isZentaro?: boolean;
  deliveryDates?: readonly DeliveryDate[];
  isSimplifiedOrderingFlow?: boolean;
  /** True if the merchant charges the fee for every order, even for a large one. */
  shippingFeeAlwaysOn?: boolean | number;
}

/** True if the store pays no fee for Zentaro's delivery. */
export const isFreeDelivery = ({
  hasExistingOrder = false,
  hasMetMinAmount = false,
  isZentaro = false,
  deliveryDates = [],
  isSimplifiedOrderingFlow = false,
  shippingFeeAlwaysOn = true,
}: FreeDelivery) => {
  if (isSimplifiedOrderingFlow) {
    return hasMetMinAmount || deliveryDates.find(({ selected }) => selected)?.with_existing_order === true;
  }
  return !shippingFeeAlwaysOn && (hasExistingOrder || (hasMetMinAmount && isZentaro));
};

/** The fee for Zentaro's delivery. It is 0 if the delivery is free. */
export const getZTDeliveryFee = ({ deliveryFee, ...order }: FreeDelivery & { deliveryFee: number }) =>
  isFreeDelivery(order) ? 0 : deliveryFee;
