import { envConfig } from '@/core/settings/envConfig';

/** Tells a list of services or transactions that it is shown for store credit. */
export const isLedraSource = (source?: string) => source === envConfig.LEDRA_PAYMENT_OPTION;
