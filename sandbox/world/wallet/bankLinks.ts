import { BANK_ACCOUNT_STATES, type BankAccountState } from '@/contract/banks';
import type { BankCustomer, LinkedBankAccount } from '@/contract/records/bank';
import { Refusal } from '../../service';
import { isBankPaying } from '../payments/bankPayments';
import type { Store } from '../store';
import { perStore, perWorld, type World } from '../world';
import { banks } from './banks';

interface Links {
  /** The owner's name and id at the service that links bank accounts. Missing until the owner has entered a name. */
  customer?: BankCustomer & { customer_id: number };
  accounts: LinkedBankAccount[];
}

/** The ids of accounts that the store has unlinked. */
const formerOf = perStore(() => new Set<number>());

const { ACTIVE, PENDING, EXPIRED } = BANK_ACCOUNT_STATES;

const newAccount = (
  world: World,
  customer: number,
  bank: number,
  number: string,
  status: BankAccountState = ACTIVE,
  account_type = 'Savings',
): LinkedBankAccount => ({
  id: Number(world.newId()),
  la_id: world.newId('la-'),
  lat_id: world.newId('lat-'),
  payment_method_id: world.newId('pm-'),
  status,
  account_info: JSON.stringify({ account_details: number, account_type }),
  xendit_source_id: bank,
  xendit_customer_id: customer,
});

/** The bank accounts that a store has linked, including those whose link isn't active yet or has expired. */
export const bankLinksOf = perStore((world, { orderCount, ownerName }): Links => {
  if (!orderCount) return { accounts: [] };
  const [given_names = '', surname = ''] = ownerName.split(' ');
  const customer_id = Number(world.newId());
  return {
    customer: { customer_id, given_names, surname },
    accounts: [
      newAccount(world, customer_id, 11, '104420018812'),
      newAccount(world, customer_id, 12, '77120045', ACTIVE, 'Checking'),
      newAccount(world, customer_id, 13, '300410098', PENDING),
      newAccount(world, customer_id, 14, '880012345671', EXPIRED),
    ],
  };
});

/** A request to link a bank account. The account is linked when the owner agrees on the bank's page. */
interface Asked {
  id: string;
  store: Store;
  bank: number;
  /** The account whose expired link the owner renews. Undefined if the account is new. */
  account?: LinkedBankAccount;
  isEnded?: true;
}

const askedOf = perWorld(() => new Map<string, Asked>());
export const askedLinkOf = (world: World, id: string) => askedOf(world).get(id);

export const ownAccount = (world: World, store: Store, id: unknown) => {
  const account = bankLinksOf(world, store).accounts.find((one) => one.id === Number(id));
  if (account) return account;
  throw new Refusal(['Hindi mo account ang isang ito.', "This account isn't yours."], { status: 404 });
};

export const askForLink = (world: World, store: Store, bankId: unknown, accountId?: unknown) => {
  const bank = banks.find(({ id }) => id === Number(bankId));
  if (!bankLinksOf(world, store).customer) {
    throw new Refusal(['Sabihin muna kung kanino ang account.', 'Tell first whose account it is.']);
  }
  if (!bank?.isOpen) {
    throw new Refusal(['Hindi ma-link ang bangkong ito ngayon.', "This bank can't be linked now."]);
  }
  const account = accountId === undefined ? undefined : ownAccount(world, store, accountId);
  if (account && (account.status !== EXPIRED || account.xendit_source_id !== bank.id)) {
    throw new Refusal(['Naka-link pa ang account na ito.', 'This account is still linked.']);
  }
  const asked: Asked = { id: world.newId('link-'), store, bank: bank.id, account };
  askedOf(world).set(asked.id, asked);
  return asked;
};

/** Ends a request, because the owner has agreed or refused on the bank's page. A second call changes nothing. */
export const endLink = (world: World, asked: Asked, isAgreed: boolean) => {
  if (asked.isEnded) return;
  asked.isEnded = true;
  if (!isAgreed) return;
  const { accounts, customer } = bankLinksOf(world, asked.store);
  if (asked.account) asked.account.status = ACTIVE;
  else accounts.push(newAccount(world, customer?.customer_id ?? 0, asked.bank, `55${world.newId()}`));
};

/** Unlinks an account. If the app asks again for the same account, nothing happens. */
export const unlink = (world: World, store: Store, id: number) => {
  const former = formerOf(world, store);
  if (former.has(id)) return;
  const { accounts } = bankLinksOf(world, store);
  const account = ownAccount(world, store, id);
  if (isBankPaying(world, id)) {
    throw new Refusal(['May bayad pa na kinukuha rito.', 'A payment is still being taken from it.']);
  }
  accounts.splice(accounts.indexOf(account), 1);
  former.add(id);
};
