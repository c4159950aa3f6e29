/** Reasons why coins were received or spent. The history can be filtered by them. */
export const coinGroups = {
  ordering: 'Ordering',
  qr: 'QR Payment',
  services: 'Bayad',
  ledra: 'Ledra',
  topUp: 'Brivo Wallet',
  rimbo: 'Rimbo',
} as const;

/** The type of a report about a wrong entry in the history of coins. */
export const PIMORAS_DISPUTES = 'Pimoras_Disputes';
