import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getInstallReferrer } from '@/platform/host/installReferrer';
import { showToast } from '@/platform/messages/toast';
import { noteLink } from './noteLink';
import { readInstallReferrer } from './readInstallReferrer';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/host/installReferrer', () => ({ getInstallReferrer: jest.fn() }));

const { REFERRER_CODE } = storageKeys;
const storePage = 'https://shop.example/app?id=1';
const passedOn = (isClicked: boolean, target: string) =>
  `https://short.example/x?%2Bclicked_branch_link=${isClicked}&%24desktop_url=${encodeURIComponent(target)}`;

test.each([
  ['with a code', `${storePage}&referrer=A%20B`, 'A B'],
  ['whose service names the page with the code', passedOn(true, `${storePage}&referrer=ABC`), 'ABC'],
  ['that was not clicked', passedOn(false, `${storePage}&referrer=ABC`), 'EARLIER'],
  ['without a code', storePage, 'EARLIER'],
  ['that is no address', 'referrer=ABC', 'EARLIER'],
])('a link %s', (_, link, code) => {
  keyValueStore.set(REFERRER_CODE, 'EARLIER');
  jest.mocked(showToast).mockClear();
  noteLink(link);
  expect(keyValueStore.get(REFERRER_CODE)).toBe(code);
  expect(showToast).toHaveBeenCalledTimes(code === 'EARLIER' ? 0 : 1);
});

test.each([
  ['an invitation', 'ABC', 'ABC'],
  ['a campaign of the store', 'utm_source=google-play&utm_medium=organic', ''],
])('the first start reads %s from the installation, and no later one does', async (_, referrer, code) => {
  keyValueStore.clearAll();
  jest.mocked(getInstallReferrer).mockResolvedValueOnce(undefined).mockResolvedValue(referrer);
  await readInstallReferrer();
  await readInstallReferrer();
  expect(keyValueStore.get(REFERRER_CODE)).toBe(code);
  keyValueStore.deleteItem(REFERRER_CODE);
  await readInstallReferrer();
  expect(keyValueStore.get(REFERRER_CODE)).toBe('');
});
