import { connectSlices } from '@/core/state/connectSlices';
import { read } from '@/core/state/store';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { loadPromotions } from './loadPromotions';

test('the latest request decides the promotions, even if an earlier one is answered last', async () => {
  connectSlices(vouchersSlice);
  const answers: ((id: string) => void)[] = [];
  fakeBackEnd(
    () =>
      new Promise((resolve) => {
        answers.push((id) => resolve({ body: { data: { response: { promotions: [{ id }] } } } }));
      }),
  );
  const asked = [loadPromotions(), loadPromotions()];
  await new Promise((resolve) => setTimeout(resolve, 20));
  answers[1]?.('new');
  await asked[1];
  answers[0]?.('old');
  expect(await Promise.all(asked)).toEqual([true, true]);
  expect(read(vouchersSlice.selectors.promotions)).toEqual([{ id: 'new' }]);
});
