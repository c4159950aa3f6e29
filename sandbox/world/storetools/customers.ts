import { SUKI_SERVICES } from '@/contract/customers';
import type { SukiRecord, SukiTransaction } from '@/contract/records/customer';
import { toCentavo } from '../money';
import type { Store } from '../store';
import { day, localDate, utcTime } from '../time';
import { localNumber, perStore, type World } from '../world';

const { SUKI_BOOK, TELCO_BOOK } = SUKI_SERVICES;
const both = `${SUKI_BOOK},${TELCO_BOOK}`;

/**
 * The first customers in each store's list. `services` says whether a customer is in the book of debts (`SUKI_BOOK`),
 * in the book of sold services (`TELCO_BOOK`), or in both. `entries` are the customer's debts (+) and payments (−).
 */
const usual: [first: string, last: string, services: string, entries?: number[]][] = [
  ['Ben', 'Aguila', both, [120]],
  ['Celia', 'Domingo', SUKI_BOOK, [85.5, -85.5]],
  ['Jun', 'Estrella', both],
  ['Mylene', 'Pascual', SUKI_BOOK, [1.1, 2.2, -3.3]],
  ['Tatay Ambo', '', both, [340, -100]],
  ['Lorna', 'Sison', TELCO_BOOK],
  // Aling Bebang has no phone number, and Nestor has paid more than he owed.
  ['Aling Bebang', '', SUKI_BOOK],
  ['Nestor', 'Valdez', SUKI_BOOK, [50, -70]],
  ['Gemma', 'Ilagan', SUKI_BOOK, [215]],
];
const withoutNumber = 'Aling Bebang';
const late = 'Gemma';
const goods = ['Bigas, 2 kilo', 'Load 100', 'Sardinas, kape at asukal', 'Diaper at gatas'];

const firstNames =
  'Amelia Boyet Carding Dolores Efren Fely Gerry Hilda Ising Jojo Karen Lando Mila Nonoy Ofelia Pepito Quinia Rolly Susan Totoy'.split(
    ' ',
  );
const lastNames =
  'Abad Bautista Castro Dizon Espino Flores Garcia Herrera Ibarra Jacinto Lim Marasigan Navarro Ocampo Perez'.split(
    ' ',
  );

const named = (index: number) => {
  const [first, last, services] = usual[index] ?? [
    firstNames[index % firstNames.length] ?? '',
    lastNames[Math.floor(index / firstNames.length) % lastNames.length] ?? '',
    SUKI_BOOK,
  ];
  return { first, last, services };
};

const firstCustomers = (world: World, store: Store): SukiRecord[] =>
  Array.from({ length: store.customerCount }, (_, index) => {
    const { first, last, services } = named(index);
    const since = utcTime(world.startedAt - (index + 15) * day);
    return {
      // The ids must not change when the sandbox restarts, because the app keeps them on the phone.
      id: `${store.storeId}${String(index).padStart(3, '0')}`,
      phone_number: first === withoutNumber ? '' : `+63918555${String(100 + index).padStart(4, '0')}`,
      first_name: first,
      last_name: last,
      created_at: since,
      updated_at: since,
      suki_id: `S${store.storeId}${index}`,
      active_services: services,
    };
  });

/** All customers of a store, the newest first. */
export const customersOf = perStore(firstCustomers);

/** All debts and payments of a store's customers, the oldest first. */
export const customerEntriesOf = perStore((world, store): SukiTransaction[] =>
  firstCustomers(world, store).flatMap(({ phone_number, first_name }, index) => {
    let outstandingDue = 0;
    return (usual[index]?.[3] ?? []).map((amount, step) => {
      outstandingDue = toCentavo(outstandingDue + amount);
      const at = world.startedAt - (10 - step) * day;
      return {
        documentId: world.newId('entry-'),
        account_id: Number(store.accountId),
        // In these entries, the app writes the number with a 0 and not with +63.
        phone_number: localNumber(phone_number),
        debit: Math.max(0, amount),
        credit: Math.max(0, -amount),
        created_at: utcTime(at),
        due_date: localDate(amount > 0 ? at + (first_name === late ? 3 : 20) * day : at),
        remarks: (amount > 0 && goods[(index + step) % goods.length]) || '',
        outstandingDue,
      };
    });
  }),
);
