import type { ComponentProps } from 'react';
import { EarliestDelivery } from '@/catalog/components/pieces/EarliestDelivery';
import { useEarliestFee } from '@/checkout/requests/useEarliestFee';
import type { MerchantRecord } from '@/contract/records/merchant';

type EarliestDeliveryWithFeeProps = Omit<ComponentProps<typeof EarliestDelivery>, 'fee'> & {
  merchant: Partial<MerchantRecord>;
};

/** A supplier's earliest delivery date, shown beside a total that doesn't include the fee of that date yet. */
export const EarliestDeliveryWithFee = (props: EarliestDeliveryWithFeeProps) => (
  <EarliestDelivery {...props} fee={useEarliestFee(props.merchant)} />
);
