import { PAYMENT_SOURCES, type PaymentSource } from '@/contract/payments';
import type { ProviderSource } from '@/contract/records/payment';

const { CARD, TOKARA, LEDRA } = PAYMENT_SOURCES;

/**
 * The ways in which an owner can pay: by card, with coins or with credit. If a promotion is for only one of them, its
 * `provider_source_id` is the id of this way.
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
