import { envConfig } from '@/core/settings/envConfig';

/** Tells lists of services and transactions that they stand in store credit. */
export const isLedraSource = (source?: string) => source === envConfig.LEDRA_PAYMENT_OPTION;
