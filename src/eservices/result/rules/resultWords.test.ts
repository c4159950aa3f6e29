import { eServiceTypes } from '@/contract/settings';
import { resultWords } from './resultWords';

const { DB_TELCO, DB_DIGITAL, DB_LEDRA, DB_QR_MERCHANTS } = eServiceTypes;
const status = 'ORDER_NOT_PROCESSED';
const errorMessage = 'words';

test.each([
  ['may still arrive', DB_TELCO, true, 'Hindi pa sigurado', errorMessage],
  ['may still arrive', DB_DIGITAL, true, 'Hindi pa sigurado', errorMessage],
  ['was never processed', DB_TELCO, false, 'Hindi naproseso ang bayad', 'Walang nabawas sa iyo.'],
])('a payment that %s is told as such: %s', (_, eServiceType, isMissing, title, description) => {
  const statusInfo = { status, errorMessage, isMissing };
  expect(resultWords({ eServiceType, statusInfo })).toMatchObject({ title, description });
});

test('an owner who has paid a bill of store credit at the bank finds its end in the history', () => {
  const statusInfo = { status: 'PROCESSING', isSuccessful: true };
  expect(resultWords({ eServiceType: DB_LEDRA, statusInfo }).description).toContain('history');
});

test.each([
  ['has come', { code: 'PIN-7' }, undefined],
  ['was lost with its answer', {}, expect.stringContaining('history')],
  ['was lost the first time', { isEarlier: true }, expect.stringContaining('history')],
])('the owner finds a WiFi code that %s', (_, told, description) => {
  const statusInfo = { status: 'SUCCESSFUL', ...told };
  expect(resultWords({ eServiceType: DB_DIGITAL, statusInfo }).description).toEqual(description);
});

test('a cash loan that was refused isn’t called "on its way", though nobody knows whether it was made', () => {
  const statusInfo = { status: 'PROCESSING', message: 'Sarado.' };
  expect(resultWords({ eServiceType: DB_QR_MERCHANTS, statusInfo })).toMatchObject({
    title: 'Hindi pa sigurado',
    description: 'Sarado.',
  });
});
