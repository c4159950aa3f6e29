import { PAYMENT_SOURCES, type PaymentSource } from '@/contract/payments';
import type { ProviderSource } from '@/contract/records/payment';

const { CARD, TOKARA, LEDRA } = PAYMENT_SOURCES;

/**
 * What an owner can pay with: a card, coins or credit. Promotions name one of them by its id, in `provider_source_id`.
 */
export const paymentSources = ([CARD, TOKARA, LEDRA] as const).map(
  (name, index): ProviderSource & { id: number; source: { name: PaymentSource; is_enabled: boolean } } => ({
    id: index + 1,
    is_enabled: true,
    provider: { is_enabled: true },
    source: { name, is_enabled: true },
  }),
);

export const sourceIdOf = (name: PaymentSource) => paymentSources.find(({ source }) => source.name === name)?.id;
