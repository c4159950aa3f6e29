export type TopUpEnd = 'success' | 'failure' | 'processing';

interface OpenTopUp {
  /** The address to which the payment's page led, or would have. */
  requestUrl: string;
  successUrl?: string;
  mobileNumber?: string | number;
  referenceNumber?: string | number;
}

/** How an online top-up has ended. What the service doesn't tell is still being processed. */
export const settleTopUp = async (_topUp: OpenTopUp): Promise<TopUpEnd> => 'processing';
