import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { eServicesDataSlice, setEServicesData } from '@/eservices/state/eServicesDataSlice';
import { RequestFailure } from '@/services/requests/requestFailure';
import { fetchService } from './loadService';
import { loadServices, loadUnknownServices } from './loadServices';

jest.mock('./loadService', () => ({ fetchService: jest.fn() }));

test.each([
  ['the start asks all services again', loadServices, 'telco billers wallets digital finance merchants'],
  ['later, only the unknown services are asked', loadUnknownServices, 'telco digital finance merchants'],
])('%s', async (_, load, asked) => {
  connectSlices(eServicesDataSlice);
  const known = { all_services: true, response: [] };
  dispatch(
    setEServicesData({
      status: { billers: known, wallets: known, billersCategories: { response: [{ id: 1, name: 'Tubig' }] } },
    }),
  );
  keyValueStore.set(featureFlagKeys.ESERVICES, true);
  const fetch = jest.mocked(fetchService).mockReset().mockResolvedValue();
  await load();
  expect(fetch.mock.calls.map(([key]) => key).join(' ')).toBe(asked);
});

test.each([
  ['no service could be asked', true],
  ['the edition offers none', false],
])('the app stops waiting for services if %s', async (_, isOffered) => {
  connectSlices(eServicesDataSlice);
  keyValueStore.set(featureFlagKeys.ESERVICES, isOffered);
  jest.mocked(fetchService).mockReset().mockRejectedValue(new Error('offline'));
  await loadServices().catch(() => {});
  expect(read(eServicesDataSlice.selectors.status)).toEqual({ isFromApi: true });
});

test('a service that refuses the store isn’t missing', async () => {
  connectSlices(eServicesDataSlice);
  keyValueStore.set(featureFlagKeys.ESERVICES, true);
  const refusal = new RequestFailure({ networkError: { message: 'Not for this store', statusCode: 403, headers: {} } });
  jest.mocked(fetchService).mockReset().mockResolvedValue().mockRejectedValueOnce(refusal);
  await expect(loadUnknownServices()).resolves.toBeUndefined();
});
