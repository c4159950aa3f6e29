import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { cancelRiderTopUp, changeRiderTopUp } from './riderTopUps';

const { CANCEL_TOPUP_REQUEST, UNPLANNED_TOPUP_STATUS } = UNPLANNED_TOPUP;

test('a request that is already cancelled counts as cancelled, and a change needs no details in its answer', async () => {
  const message = CANCEL_TOPUP_REQUEST.success_messages[0];
  fakeBackEnd(({ name }) => ({ body: name === 'cancel_topup' ? { success: false, message } : { success: true } }));
  expect(await cancelRiderTopUp({ id: 'R-1', amount: 300 })).toBe(UNPLANNED_TOPUP_STATUS.CANCEL_SUCCESS);
  expect(await changeRiderTopUp({ id: 'R-1', amount: 300 }, 500, 0)).toEqual({});
});
