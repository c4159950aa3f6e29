import type { BankPaymentOption, BankSource, ProviderBank } from '@/contract/records/bank';
import { orderBy } from '@/core/values/orderBy';

/**
 * Joins the banks with their payment options, and sorts them. If some banks are marked as visible, only these are
 * returned.
 */
export const mergeProviderBanks = (
  sources: readonly BankSource[],
  options: readonly BankPaymentOption[],
): ProviderBank[] => {
  const banks = sources.map((bank) => {
    const option = options.find(({ source }) => String(source.id) === String(bank.source_id));
    return {
      ...bank,
      provider_id: option?.provider.id,
      is_enabled: option?.is_enabled ?? false,
      source: option?.source ?? {},
      provider: option?.provider ?? {},
    };
  });
  const visible = banks.filter(({ is_visible }) => is_visible);
  return orderBy(visible.length ? visible : banks, ['display_order']);
};
