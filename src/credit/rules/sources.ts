import { envConfig } from '@/core/settings/envConfig';

/** True if the payment option is store credit. Sections that can show either coins or credit ask this. */
export const isLedraSource = (source?: string) => source === envConfig.LEDRA_PAYMENT_OPTION;
