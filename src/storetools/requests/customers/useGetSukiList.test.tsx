import { act, renderHook } from '@testing-library/react-native';
import { store } from '@/app/store';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { sukiCustomersSlice } from '@/storetools/state/sukiCustomersSlice';
import { dispatchUniqueSukis, handleSukiRegistration, syncSukiList } from './sukiList';
import { useGetSukiList } from './useGetSukiList';

const mark = () => keyValueStore.get(storageKeys.SUKIBOOK_LAST_UPDATED);

test('each start asks for customers after the mark, and an update after an event does not move the mark', async () => {
  const answers = [
    [
      { id: '2', phone_number: '+639170000002', first_name: 'Ben', created_at: '2027-01-02' },
      { id: '1', phone_number: null, first_name: 'Ana', created_at: '2027-01-01' },
    ],
    null,
    [{ id: '3', phone_number: '+639170000003', first_name: 'Cel', created_at: '2027-01-03' }],
  ];
  const requests = fakeBackEnd(() => ({ body: { data: { response: { collection: answers.shift() } } } }));
  const { all } = sukiCustomersSlice.selectors;
  dispatchUniqueSukis([{ id: '1', phone_number: '09170000001' }]);
  expect(all(store.getState())).toMatchObject({ sukis: [{ id: '1' }], sukisLoading: true });
  const { result } = await renderHook(useGetSukiList);
  const run = (step: () => void) =>
    act(async () => {
      step();
      await whenNoRequestRuns();
    });

  await run(result.current.getSukiList);
  expect(mark()).toBe('2027-01-02');
  await run(result.current.getSukiList);
  // The service has confirmed a new customer, but its answer lacks the id. So the list loads again.
  await run(() => handleSukiRegistration({ first_name: 'Cel' }));
  expect(mark()).toBe('2027-01-02');
  expect(requests.map(({ body }) => JSON.parse(String(body)).variables.last_updated)).toEqual([
    '',
    '2027-01-02',
    '2027-01-02',
  ]);
  const { sukis, sukisLoading } = all(store.getState());
  expect(sukisLoading).toBe(false);
  expect(sukis.map(({ phone_number }) => phone_number)).toEqual(['0', '09170000002', '09170000003']);
});

test('all customers load again if the phone has the mark, but not the customer to whom it belongs', async () => {
  keyValueStore.set(storageKeys.SUKIBOOK_LAST_UPDATED, '2027-01-04');
  const requests = fakeBackEnd(() => ({ body: { data: { response: {} } } }));
  await syncSukiList(true);
  expect(JSON.parse(String(requests[0]?.body)).variables).toEqual({ last_updated: '' });
});
