import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { topUpTexts } from '@/wallet/topUpTexts';
import { cancelRiderTopUp, changeRiderTopUp, getRiderTopUp } from './riderTopUps';

const { CANCEL_TOPUP_REQUEST, UNPLANNED_TOPUP_STATUS } = UNPLANNED_TOPUP;

test('a request that is already cancelled counts as cancelled, and a change needs no details in its answer', async () => {
  const message = CANCEL_TOPUP_REQUEST.success_messages[0];
  fakeBackEnd(({ name }) => ({ body: name === 'cancel_topup' ? { success: false, message } : { success: true } }));
  expect(await cancelRiderTopUp({ id: 'R-1', amount: 300 })).toBe(UNPLANNED_TOPUP_STATUS.CANCEL_SUCCESS);
  expect(await changeRiderTopUp({ id: 'R-1', amount: 300 }, 500, 0)).toEqual({});
});

test.each([
  ['REQUESTED', false],
  ['COMPLETED_SUCCESS', true],
  ['COMPLETED_ERROR', true],
  ['CANCELLED', true],
])('a request with the status %s is over: %s', async (status, isOver) => {
  fakeBackEnd(() => ({ body: { data: { id: 'R-1', status } } }));
  const reason = await getRiderTopUp('R-1').then(
    () => undefined,
    ({ message }) => message,
  );
  expect(reason).toBe(isOver ? topUpTexts.REQUEST_IS_OVER : undefined);
});
