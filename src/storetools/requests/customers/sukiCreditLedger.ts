import { storageKeys } from '@/contract/names/storageKeys';
import type { SukiTransaction } from '@/contract/records/customer';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { createTexts } from '@/core/texts';
import { toLocalNumber } from '@/core/values/mobileNumbers';
import { toNumber } from '@/core/values/numbers';
import { answered, RequestFailure, refusalOf } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

const texts = createTexts({
  NO_ACCOUNT: ['Hindi makilala ang tindahan mo. Mag-log in ulit.', "We can't tell your store. Please log in again."],
  NOT_KNOWN: [
    'Walang sagot. Pindutin ulit ang I-save: isang beses lang itong maililista.',
    'We got no answer. Press Save again: it is booked once.',
  ],
});

type NewTransaction = Omit<SukiTransaction, 'account_id' | 'documentId'>;
type ChangedTransaction = Pick<SukiTransaction, 'account_id' | 'documentId'> & Partial<SukiTransaction>;

const baseURL = envConfig.DOCUMENTS_BASE_URL;
const path = 'transactions';

const readAccount = () => {
  const stored = keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);
  if (!stored) throw new Error(texts.NO_ACCOUNT);
  const id = Number(stored);
  // Some services have ids with letters, or with more digits than a number can hold.
  return String(id) === stored ? id : stored;
};

let writes = 0;

/**
 * Returns how often the app has tried to save an entry. Despite the function's name, failed tries count, too. If the
 * number has changed since data was loaded, the data may be old.
 */
export const countSavedEntries = () => writes;

const send = async <Data>(requestType: 'GET' | 'POST' | 'PATCH', address: string, params: object) => {
  if (requestType !== 'GET') writes++;
  const { data } = await sendSignedIn<Data | null>({ requestType, baseURL, path: address, params });
  return data;
};

/** The debts and payments of the store's customers. Only this object knows where they are stored. */
export const sukiCreditLedger = {
  /** Saves an entry, and returns it as stored. If the app sends the same id twice, there is still only one entry. */
  addSukiTransaction: async ({ transaction, documentId }: { transaction: NewTransaction; documentId: string }) => {
    const entry = { account_id: readAccount(), ...transaction };
    await send('POST', `${path}/${documentId}`, entry);
    return { documentId, ...entry };
  },

  /** Changes only the given fields of an entry. */
  updateSukiTransaction: async ({ transaction }: { transaction: ChangedTransaction }) => {
    const { documentId, ...fields } = transaction;
    if (String(fields.account_id) !== String(readAccount())) throw new Error('You can not edit this transaction');
    await send('PATCH', `${path}/${documentId}`, fields);
    return { documentId };
  },

  getSukiTransactions: async () => {
    const account_id = readAccount();
    const entries = answered(await send<readonly SukiTransaction[]>('GET', path, { account_id }));
    return entries.map((entry) => ({
      ...entry,
      account_id: entry.account_id ?? account_id,
      phone_number: toLocalNumber(entry.phone_number),
      debit: toNumber(entry.debit),
      credit: toNumber(entry.credit),
    }));
  },
};

/** Says why an entry wasn't saved. This is the service's reason, or a text that asks the owner to save again. */
export const whyNotSaved = (error: unknown) => {
  if (error instanceof SignInLost) return '';
  if (!(error instanceof RequestFailure)) return (error as Error).message;
  return refusalOf(error) ?? texts.NOT_KNOWN;
};
