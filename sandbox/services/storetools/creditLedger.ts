import type { SukiTransaction } from '@/contract/records/customer';
import { type Call, Refusal, type RestCall, type Service } from '../../service';
import { customerEntriesOf } from '../../world/storetools/customers';

const isCentavos = (amount: unknown): amount is number =>
  typeof amount === 'number' && amount >= 0 && Number(amount.toFixed(2)) === amount;

const isDay = (text: unknown) => {
  const day = new Date(`${text}T00:00:00Z`);
  return !Number.isNaN(day.getTime()) && day.toISOString().slice(0, 10) === text;
};

/** Refuses a wrong entry. Each entry must be either a debt or a payment, and must have the customer's phone number. */
const checked = (entry: SukiTransaction) => {
  const { debit, credit, due_date, phone_number } = entry;
  if (!isCentavos(debit) || !isCentavos(credit) || debit > 0 === credit > 0) {
    throw new Refusal(['Hindi tama ang halaga.', "The amount isn't right."]);
  }
  if (!isDay(due_date)) throw new Refusal(['Hindi tama ang petsa.', "The date isn't right."]);
  if (!/^09\d{9}$/.test(phone_number)) throw new Refusal(['Walang number ang suki.', 'The customer has no number.']);
  return entry;
};

/** Finds an entry by its id. Refuses an entry of another store, even if the request names that store's account. */
const find = ({ world, store }: Call, id: string | undefined) => {
  const has = ({ documentId }: SukiTransaction) => documentId === id;
  if (world.stores.some((other) => other !== store && customerEntriesOf(world, other).some(has))) {
    throw new Refusal('You can not edit this transaction');
  }
  return customerEntriesOf(world, store).find(has);
};

const read = ({ body, path, store }: RestCall, before?: SukiTransaction) =>
  checked({
    ...before,
    ...body,
    documentId: path.id,
    account_id: Number(store.accountId),
  } as SukiTransaction);

/** The ledger of what customers have taken on credit and paid back. */
export default {
  rest: {
    DOCUMENTS_BASE_URL: {
      'GET transactions': ({ world, store }) => customerEntriesOf(world, store),
      /** If the app sends the same entry again, the new one replaces the old one. */
      'POST transactions/:id': (call) => {
        const known = find(call, call.path.id);
        const entry = read(call);
        if (known) return Object.assign(known, entry);
        customerEntriesOf(call.world, call.store).push(entry);
        return entry;
      },
      'PATCH transactions/:id': (call) => {
        const known = find(call, call.path.id);
        if (!known) throw new Refusal(['Wala na ang entry na ito.', 'This entry is gone.']);
        return Object.assign(known, read(call, known));
      },
    },
  },
} satisfies Service;
