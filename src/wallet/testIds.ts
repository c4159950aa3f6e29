export const walletTestIds = {
  TOKARA_HISTORY: { TRANSACTION: 'transaction-', DATE: 'date-' },
} as const;
