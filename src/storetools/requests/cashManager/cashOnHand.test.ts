import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { CashManagerContext } from '@/storetools/state/cashManagerContext';
import { saveCashOnHand } from './cashOnHand';

test('if the answer to new cash is empty, the cash is loaded', async () => {
  fakeBackEnd(({ name }) => ({
    body: { data: { response: name === 'GetStoreCash' ? { id: '7', cash: 250 } : null } },
  }));
  expect(await saveCashOnHand('250.00')).toBe(true);
  expect(CashManagerContext.get()).toMatchObject({ cashOnHand: 250, isCashKnown: true, cashOnHandLoading: false });
});
