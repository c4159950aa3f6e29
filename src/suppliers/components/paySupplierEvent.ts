import { use_paysupplier } from '@/analytics/events/wallet';
import { envConfig } from '@/core/settings/envConfig';

export const paySupplierEvent = (parameters: object = {}) =>
  use_paysupplier({ parameters: { ...parameters, app_used: envConfig.app } });
