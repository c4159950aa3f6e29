/** The page on which the bank asks for the code of a card payment. The payment's id follows the path. */
export const cardCheckPath = '/pages/card-checks/';

/** The result of the card check. The URL of the bank's last page has it in the parameter `status`. */
export const cardCheckStatus = { VERIFIED: 'VERIFIED', FAILED: 'FAILED' } as const;
