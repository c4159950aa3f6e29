/*
 * Keeps a book of purchases for each store and lists the entries of one biller and type.
 * `add_suki_transaction` adds an entry or updates the one it already has. For some entries it
 * first puts the customer on the store's customer list through `takeUp`, whose id then goes into
 * the entry. Because this comes before any change to the book, a refused number leaves the book as
 * it was.
 */
import { SUKI_SERVICES } from '@/contract/customers';
import { TransactionBookType } from '@/contract/eServices';
import type { BookEntry } from '@/contract/records/biller';
import type { FieldValue } from '@/contract/records/form';
import { type Call, Refusal, type Service } from '../../service';
import { customersOf } from '../../world/storetools/customers';
import { utcTime } from '../../world/time';
import { perStore } from '../../world/world';

/**
 * The enum takes its members from the contract, so a query can ask only for the types listed
 * there.
 */
const schema = `
  enum TransactionBookType { ${Object.values(TransactionBookType).join(' ')} }
  input TransactionSukiDetails { first_name: String last_name: String mobile_number: String }
  input BillsPaymentFieldsInput { field: String! value: String }
  input TransactionBookServiceInput { merchant_id: String name: String type: TransactionBookType }
  type BookEntry { key: String reference_id: String service: BookService fields: [BookField] suki: BookSuki }
  type BookService { merchant_id: String name: String type: String }
  type BookField { field: String value: String }
  type BookSuki { id: String first_name: String last_name: String mobile_number: String }
  type BookEntries { collection: [BookEntry] }
  extend type Query { get_suki_transactions(biller_id: String!, type: TransactionBookType!): BookEntries }
  extend type Mutation {
    add_suki_transaction(
      key: String! fields: [BillsPaymentFieldsInput]! suki_details: TransactionSukiDetails
      service: TransactionBookServiceInput!
    ): BookEntry
  }
`;

const bookOf = perStore((): BookEntry[] => []);

interface NewEntry {
  key: string;
  fields: FieldValue[];
  suki_details?: { first_name?: string; last_name?: string; mobile_number?: string } | null;
  service: NonNullable<BookEntry['service']>;
}

/**
 * Adds a customer to the store's list after a sale. If the list has the customer's number already, the customer gets
 * the new name.
 */
const takeUp = ({ world, store }: Call, { first_name = '', last_name = '', mobile_number = '' }: Customer) => {
  // The leading 0 is optional, but a number with +63 is refused. A missing number is '' here and
  // is refused too.
  if (!/^0?9\d{9}$/.test(mobile_number)) {
    throw new Refusal(['Hindi tama ang mobile number.', "This isn't a mobile number."]);
  }
  // Both accepted forms end in the same ten digits. So 09000000001 and 9000000001 both become
  // +639000000001 and find the same customer.
  const phone_number = `+63${mobile_number.slice(-10)}`;
  const customers = customersOf(world, store);
  const now = utcTime(world.now());
  const known = customers.find((customer) => customer.phone_number === phone_number);
  if (!known) {
    const active_services = SUKI_SERVICES.TELCO_BOOK;
    const dates = { created_at: now, updated_at: now };
    const added = { ...dates, id: world.newId(), suki_id: world.newId('S'), phone_number, first_name, last_name };
    customers.unshift({ ...added, active_services });
    return added.id;
  }
  // The set keeps the customer's other services and prevents a second TELCO_BOOK when the customer
  // buys again.
  const services = new Set([...known.active_services.split(','), SUKI_SERVICES.TELCO_BOOK]);
  Object.assign(known, { first_name, last_name, updated_at: now, active_services: [...services].join() });
  return known.id;
};
type Customer = NonNullable<NewEntry['suki_details']>;

/** The book of what each customer has bought through the services. */
export default {
  schema,
  graphql: {
    add_suki_transaction: ({ key, fields, suki_details: customer, service }: NewEntry, call: Call) => {
      const { world, store } = call;
      // Without a first name, or for another type of entry, the customer isn't put on the list.
      // The entry then keeps the details with an empty id, and the number isn't checked.
      const isNamed = customer?.first_name?.trim() && service.type === TransactionBookType.TELCO_BOOK;
      const suki = customer && { ...customer, id: isNamed ? takeUp(call, customer) : '' };
      const book = bookOf(world, store);
      // The key alone isn't enough: the same key can have one entry for each pair of merchant and
      // type.
      const isSame = (one: BookEntry) =>
        one.key === key && one.service?.merchant_id === service.merchant_id && one.service?.type === service.type;
      const known = book.find(isSame);
      // Only the fields and the customer change. The entry keeps its `reference_id` and its place
      // in the book.
      if (known) return Object.assign(known, { fields, suki });
      const entry = { key, reference_id: world.newId('book-'), service, fields, suki };
      book.unshift(entry);
      return entry;
    },
    get_suki_transactions: ({ biller_id, type }: { biller_id: string; type: string }, { world, store }: Call) => ({
      collection: bookOf(world, store).filter(
        ({ service }) => service?.merchant_id === biller_id && service?.type === type,
      ),
    }),
  },
} satisfies Service;
