/** Where the bank asks for the code of a card payment; the payment's id follows. */
export const cardCheckPath = '/pages/card-checks/';

/** How the bank's last page names the outcome, in the parameter `status` of its address. */
export const cardCheckStatus = { VERIFIED: 'VERIFIED', FAILED: 'FAILED' } as const;
