import type { PaymentInProgress } from '@/contract/records/payment';

/** What is typed for a purchase, for one customer, is a draft under this name until it is paid. */
export const draftOf = ({ eService, selectedMerchant = {} }: PaymentInProgress) => {
  const { flow, partner, receiveCode = '', wallet_id, id } = selectedMerchant;
  return partner ? `${flow} ${partner.id} ${receiveCode}` : `${eService} ${wallet_id ?? id}`;
};
