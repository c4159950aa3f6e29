import type { PaymentInProgress } from '@/contract/records/payment';

/** The name of the draft for one customer's purchase. The phone stores the draft until the purchase is paid. */
export const draftOf = ({ eService, selectedMerchant = {} }: PaymentInProgress) => {
  const { flow, partner, receiveCode = '', wallet_id, id } = selectedMerchant;
  return partner ? `${flow} ${partner.id} ${receiveCode}` : `${eService} ${wallet_id ?? id}`;
};
