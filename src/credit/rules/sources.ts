import { envConfig } from '@/core/settings/envConfig';

/**
 * True if the payment option is store credit. Some parts of the app use this to decide whether they show credit or
 * coins.
 */
export const isLedraSource = (source?: string) => source === envConfig.LEDRA_PAYMENT_OPTION;
