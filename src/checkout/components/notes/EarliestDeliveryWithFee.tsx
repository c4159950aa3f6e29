import type { ComponentProps } from 'react';
import { EarliestDelivery } from '@/catalog/components/pieces/EarliestDelivery';
import { useEarliestFee } from '@/checkout/requests/useEarliestFee';
import type { MerchantRecord } from '@/contract/records/merchant';

type EarliestDeliveryWithFeeProps = Omit<ComponentProps<typeof EarliestDelivery>, 'fee'> & {
  merchant: Partial<MerchantRecord>;
};

/** A supplier's earliest delivery date, with its fee. The total beside it doesn't include this fee yet. */
export const EarliestDeliveryWithFee = (props: EarliestDeliveryWithFeeProps) => (
  <EarliestDelivery {...props} fee={useEarliestFee(props.merchant)} />
);
