import { SupplierTypes } from '@/contract/eServices';
import type { Biller } from '@/contract/records/biller';
import type { PaySupplier } from '@/contract/records/supplier';
import { supplierTexts as texts } from '@/suppliers/texts';
import { rankOf } from './paySuppliers';

type Suppliers = readonly PaySupplier[];

/** A group of suppliers. Its type is a heading, or one of `SupplierTypes`. */
export interface SupplierSection<Entry = PaySupplier> {
  type: string;
  data: readonly Entry[];
}

const byRank = (list: Suppliers) => [...list].sort((one, other) => rankOf(one) - rankOf(other));
const byName = <Entry extends { name: string }>(list: readonly Entry[]) =>
  [...list].sort((one, other) => one.name.localeCompare(other.name));

const found = <Entry extends { name: string }>(list: readonly Entry[], searchText: string) => {
  const asked = searchText.trim().toLowerCase();
  return list.filter(({ name }) => name.toLowerCase().includes(asked));
};

/**
 * The suppliers in `others` that aren't in `near`. Compare names and not ids, because an id is only a position in one
 * of the lists.
 */
export const getUniqueOutboundSuppliers = (near: Suppliers, others: Suppliers) => {
  const names = new Set(near.map(({ merchant_name }) => merchant_name));
  return others.filter(({ merchant_name }) => !names.has(merchant_name));
};

/**
 * The suppliers that the owner can also pay with store credit. Suppliers near the store come first. The others follow,
 * sorted by name.
 */
export const getSuppliersForCredit = (near: Suppliers, others: Suppliers) => {
  const shownName = ({ display_name, name }: PaySupplier) => (display_name || name).toLowerCase();
  const rest = getUniqueOutboundSuppliers(near, others);
  return [...near, ...[...rest].sort((one, other) => shownName(one).localeCompare(shownName(other)))];
};

/**
 * Despite its name, this function changes nothing. It returns the sections of the list in which owners choose their
 * favourite suppliers.
 */
export const updateSuppliers = (searchText: string, near: Suppliers, others: Suppliers): SupplierSection[] => {
  const under = (heading: string, list: Suppliers) => list.map((one) => ({ ...one, sid: `${one.id}-${heading}` }));
  const nearby = found(under(texts.SUPPLIERS_NEAR_YOU, near), searchText);
  const rest = under(texts.OTHER_SUPPLIERS, getUniqueOutboundSuppliers(nearby, others));
  return [
    { type: texts.SUPPLIERS_NEAR_YOU, data: byRank(nearby) },
    { type: texts.OTHER_SUPPLIERS, data: byName(found(rest, searchText)) },
  ].filter(({ data }) => data.length);
};

/** A supplier that is paid in the same way as a biller. */
export type BrivoSupplier = Biller & { type: string };

interface AllSuppliers {
  near: Suppliers;
  others: Suppliers;
  billers: readonly BrivoSupplier[];
  searchText: string;
  /** True if stores can pay suppliers by QR code at the moment. */
  areCodesTaken: boolean;
}

/**
 * Returns the suppliers that match the search, in sections. The list `found` in the result is for events, and leaves
 * out the billers.
 */
export const getSectionedList = ({ near, others, billers, searchText, areCodesTaken }: AllSuppliers) => {
  const nearby = found(near, searchText);
  const rest = getUniqueOutboundSuppliers(nearby, found(others, searchText));
  const sections: SupplierSection<PaySupplier | BrivoSupplier>[] = [
    { type: SupplierTypes.popular, data: areCodesTaken ? byRank(nearby) : [] },
    { type: SupplierTypes.outbound, data: areCodesTaken ? byName(rest) : [] },
    { type: SupplierTypes.brivo, data: byName(found(billers, searchText)) },
  ];
  return { sections: sections.filter(({ data }) => data.length), found: [...nearby, ...rest] };
};

/** A heading, or a supplier with its position below the heading. */
type SupplierListRow<Entry = PaySupplier> = { heading: string } | { supplier: Entry; index: number };

export const toRows = <Entry>(sections: readonly SupplierSection<Entry>[]): SupplierListRow<Entry>[] =>
  sections.flatMap(({ type, data }) => [{ heading: type }, ...data.map((supplier, index) => ({ supplier, index }))]);
