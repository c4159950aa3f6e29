import type { PaymentInProgress } from '@/contract/records/payment';

/** The name under which the app keeps the text that the owner has typed for a purchase. */
export const draftOf = ({ eService, selectedMerchant = {} }: PaymentInProgress) => {
  const { flow, partner, receiveCode = '', wallet_id, id } = selectedMerchant;
  return partner ? `${flow} ${partner.id} ${receiveCode}` : `${eService} ${wallet_id ?? id}`;
};
