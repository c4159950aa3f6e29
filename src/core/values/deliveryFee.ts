import type { DeliveryDate } from '@/contract/records/order';

interface FreeDelivery {
  hasExistingOrder?: boolean;
  hasMetMinAmount?: boolean;
  /** The merchant is the maker's own. */
  isZentaro?: boolean;
  deliveryDates?: readonly DeliveryDate[];
  isSimplifiedOrderingFlow?: boolean;
  /** The merchant charges the fee for every order. Most merchants do, so this is the default. */
  shippingFeeAlwaysOn?: boolean | number;
}

/** Whether the maker's own delivery costs nothing. */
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

/** The fee to charge for the maker's own delivery. */
export const getZTDeliveryFee = ({ deliveryFee, ...order }: FreeDelivery & { deliveryFee: number }) =>
  isFreeDelivery(order) ? 0 : deliveryFee;
