import { act, renderHook } from '@testing-library/react-native';
import { dispatch } from '@/core/state/store';
import { startAnew } from '@/services/payments/fakePayments';
import { typedSum } from '@/services/payments/useTerms';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { transaction } from '@/services/state/transactionSlice';
import { useRequestTopup } from './useRequestTopup';

const topUp = {
  from_account_id: '7',
  store_username: 'luz',
  c_order_id: 'T-1',
  amount: 300,
  recharge_type_id: 1,
  processing_fee: 0,
};
const accepted = { body: { data: { status: 'REQUESTED' } } };
const lost = undefined;

test.each([
  ['the next request never left the phone', lost, accepted, ['not known', 'not known', 'made'], 1],
  [
    'the service was too busy for the next request',
    accepted,
    { status: 429, body: { message: 'Busy' } },
    ['not known', 'not known', 'made'],
    1,
  ],
  [
    'the service has refused the next request',
    accepted,
    { status: 400, body: { message: 'No' } },
    ['not known', 'failed', 'made'],
    2,
  ],
])(
  'after a lost answer, a second rider is asked for only after a refusal: %s',
  async (_, check, second, told, count) => {
    startAnew();
    const clock = jest.spyOn(Date, 'now');
    const now = Date.now();
    const references = new Set();
    let presses = 0;
    fakeBackEnd(({ name, body }) => {
      if (name === 'whoAmI') return presses === 2 ? check : accepted;
      references.add(JSON.parse(String(body)).c_order_id);
      return [lost, second, accepted][presses - 1];
    });
    const heard: string[] = [];
    const { result } = renderHook(() =>
      useRequestTopup({
        onCompleted: () => heard.push('made'),
        onFailed: () => heard.push('failed'),
        onUnknown: () => heard.push('not known'),
      }),
    );
    for (presses = 1; presses <= 3; presses++) {
      clock.mockReturnValue(now + presses * 60_000);
      const data = { ...topUp, c_order_id: `T-${presses}` };
      await act(async () => {
        result.current.requestTopup({ data, terms: typedSum });
        await whenNoRequestRuns();
      });
    }
    clock.mockRestore();
    expect([heard, references.size]).toEqual([told, count]);
  },
);

test.each(['FAILED', 'COMPLETED_ERROR', 'CANCELLED'])('no rider comes if the request is %s at once', async (status) => {
  startAnew();
  fakeBackEnd(() => ({ body: { success: true, data: { status, c_order_id: 'T-1' } } }));
  const onFailed = jest.fn();
  const { result } = renderHook(() => useRequestTopup({ onCompleted: jest.fn(), onFailed, onUnknown: jest.fn() }));
  await act(async () => {
    result.current.requestTopup({ data: topUp, terms: typedSum });
    await whenNoRequestRuns();
  });
  expect(onFailed).toHaveBeenCalledTimes(1);
});

test('an online top-up that the owner had to verify is sent again, because its bank page is missing', async () => {
  startAnew();
  const held = { status: 402, headers: { 'x-risk-state': 'AUTHORIZE', 'x-risk-id': 'risk-1' } };
  const references: string[] = [];
  fakeBackEnd(({ name, body }) => {
    if (name === 'whoAmI') return accepted;
    return references.push(JSON.parse(String(body)).c_order_id) === 1
      ? held
      : { body: { data: { checkout_url: 'b' } } };
  });
  const heard: string[] = [];
  const { result } = renderHook(() =>
    useRequestTopup({
      isOnline: true,
      onCompleted: ({ checkout_url }) => heard.push(String(checkout_url)),
      onFailed: () => heard.push('failed'),
      onUnknown: () => heard.push('not known'),
    }),
  );
  const clock = jest.spyOn(Date, 'now');
  for (const c_order_id of ['T-1', 'T-2']) {
    clock.mockReturnValue(Date.parse('2027-01-05') + Number(c_order_id.slice(2)) * 60_000);
    await act(async () => {
      result.current.requestTopup({ data: { ...topUp, c_order_id }, terms: typedSum });
      await whenNoRequestRuns();
      dispatch(transaction({ isTransactionAuthorized: true }));
      await whenNoRequestRuns();
    });
  }
  clock.mockRestore();
  expect([heard, references]).toEqual([
    ['not known', 'b'],
    ['T-1', 'T-1'],
  ]);
});
