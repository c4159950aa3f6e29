import { envConfig } from '@/core/settings/envConfig';

/** True if a list of services or transactions is shown for store credit. */
export const isLedraSource = (source?: string) => source === envConfig.LEDRA_PAYMENT_OPTION;
