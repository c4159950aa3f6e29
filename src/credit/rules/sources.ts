import { envConfig } from '@/core/settings/envConfig';

/** True for the payment option of store credit. Sections about store credit get this option as their `source`. */
export const isLedraSource = (source?: string) => source === envConfig.LEDRA_PAYMENT_OPTION;
