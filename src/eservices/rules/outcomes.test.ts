import { eServiceTypes } from '@/contract/settings';
import { isWalletFailed, setBillerPaymentStatus, setTelcoPaymentStatus, setWalletsPaymentStatus } from './outcomes';
import { getProcessingMessages, RECEIPT_LOADING } from './processing';
import { getFinalMerchantList, getMerchantAccordionOptions } from './providers';
import { getTransactionStatusScreenName } from './statusScreens';

test.each([
  [setTelcoPaymentStatus, 'SUCCESSFUL', 'SUCCESSFUL'],
  [setTelcoPaymentStatus, 'PROGRESS', 'PROCESSING'],
  [setTelcoPaymentStatus, 'ORDER_NOT_PROCESSED', 'ORDER_NOT_PROCESSED'],
  [setTelcoPaymentStatus, '', 'FAILURE'],
  [setWalletsPaymentStatus, 'COMPLETED', 'SUCCESSFUL'],
  [setWalletsPaymentStatus, 'CREDIT_TIMEOUT', 'PROCESSING'],
  [setWalletsPaymentStatus, undefined, 'FAILURE'],
  [setBillerPaymentStatus, 'PENDING', 'PROCESSING'],
  [setBillerPaymentStatus, 'news', 'FAILURE'],
])('%p of %p is %p', (outcomeOf, status, outcome) => {
  expect(outcomeOf(status)).toBe(outcome);
  expect(isWalletFailed('')).toBe(true);
});

const { DB_TELCO, DB_WALLETS, DB_BILLERS, DB_LEDRA, DB_FINANCE } = eServiceTypes;
test.each([
  [DB_TELCO, 'FAILURE', true, ['Eserv try again', 'Bumalik sa e kalyo']],
  [DB_TELCO, 'FAILURE', false, ['Bumalik sa e kalyo', undefined]],
  [DB_WALLETS, 'FAILURE', true, ['Bumalik sa e kalyo', undefined]],
  [DB_BILLERS, 'FAILURE', true, ['Eserv try again', 'Eserv cancel']],
  [DB_LEDRA, 'ORDER_NOT_PROCESSED', true, ['Eserv try again', 'Bumalik sa e kalyo']],
  [DB_TELCO, 'PROGRESS', true, undefined],
  [DB_FINANCE, 'FAILURE', true, undefined],
])('after %s %s (retry: %s) the buttons are %p', (eServiceType, status, retry, expected) => {
  const { buttons } = getTransactionStatusScreenName({ eServiceType, statusInfo: { status, retry } });
  expect(buttons && [buttons.primaryButton, buttons.secondaryButton]).toEqual(expected);
});

test('a payment on its way is told in two or three steps', () => {
  expect(getProcessingMessages('unknown')).toHaveLength(2);
  expect(getProcessingMessages(RECEIPT_LOADING)).toHaveLength(3);
});

test('the options of one wallet are a group', () => {
  const wallet = (name: string, provider_priority?: number) => ({
    wallet_id: name,
    name,
    header: 'Cash-in',
    provider_priority,
  });
  const wallets = [wallet('Kaban'), wallet('Pitaka Bank'), wallet('Pitaka Plus', 2), wallet('Pitaka', 1)];
  const group = getMerchantAccordionOptions(wallets, 'pitaka');
  expect(group.map(({ name, isAccordionHeader }) => [name, isAccordionHeader])).toEqual([
    ['Pitaka', true],
    ['Pitaka Plus', false],
    ['Pitaka Bank', false],
  ]);
  expect(getFinalMerchantList(wallets, group).map(({ name }) => name)).toEqual(['Kaban', 'Pitaka']);
  expect(getMerchantAccordionOptions(wallets, 'other')).toEqual([]);
});
