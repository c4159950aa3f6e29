import { SupplierTypes } from '@/contract/eServices';
import type { PaySupplier, SupplierRecord } from '@/contract/records/supplier';
import { toNumber } from '@/core/values/numbers';

/** The service's answer with the suppliers that stores can pay by QR code. */
export interface SuppliersAnswer {
  merchants?: readonly SupplierRecord[];
  /** Suppliers near the store. */
  popular?: readonly SupplierRecord[];
  general_popular?: readonly SupplierRecord[];
}

const isOpen = ({ is_enabled }: SupplierRecord) => is_enabled === true || toNumber(is_enabled) > 0;

const toSupplier = (supplier: SupplierRecord, index: number): PaySupplier => ({
  ...supplier,
  // The lists tell suppliers apart by this name, but some services send only a `display_name`.
  merchant_name: supplier.merchant_name || supplier.display_name || '',
  id: index + 1,
  name: supplier.display_name || supplier.merchant_name || '',
  type: SupplierTypes.outbound,
});

export const rankOf = ({ rank = Number.MAX_SAFE_INTEGER }: SupplierRecord) => rank;

/** Suppliers that can be paid come first. Both groups start with the best-known suppliers. */
const byRank = (suppliers: readonly SupplierRecord[] = []) =>
  suppliers
    .map(toSupplier)
    .sort((one, other) => Number(isOpen(other)) - Number(isOpen(one)) || rankOf(one) - rankOf(other));

export const toPaySuppliers = ({ merchants = [], popular, general_popular }: SuppliersAnswer = {}) => ({
  outboundSuppliers: merchants.filter(isOpen).map(toSupplier),
  popularSuppliers: byRank(popular),
  generalPopularSuppliers: byRank(general_popular),
});
