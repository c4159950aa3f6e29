import { eServiceTypes } from '@/contract/settings';
import { loads } from './loads';
import type { ServicePayments } from './servicePayments';

/** The services that take payments, by their keys. */
export const services: Readonly<Record<string, ServicePayments>> = { [eServiceTypes.DB_TELCO]: loads };
