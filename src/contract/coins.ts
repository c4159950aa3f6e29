/** What coins came or went for. The history filters by it. */
export const coinGroups = {
  ordering: 'Ordering',
  qr: 'QR Payment',
  services: 'Bayad',
  ledra: 'Ledra',
  topUp: 'Brivo Wallet',
  rimbo: 'Rimbo',
} as const;

/** The kind of a report that an entry is wrong. */
export const PIMORAS_DISPUTES = 'Pimoras_Disputes';
