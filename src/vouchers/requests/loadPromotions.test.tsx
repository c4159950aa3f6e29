import { connectSlices } from '@/core/state/connectSlices';
import { read } from '@/core/state/store';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { loadPromotions } from './loadPromotions';

/** Sends two requests, which wait for their answers. */
const askTwice = async () => {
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
  return { answers, asked };
};

test('the latest request decides the promotions, even if an earlier one is answered last', async () => {
  const { answers, asked } = await askTwice();
  answers[1]?.('new');
  await asked[1];
  answers[0]?.('old');
  expect(await Promise.all(asked)).toEqual([true, true]);
  expect(read(vouchersSlice.selectors.promotions)).toEqual([{ id: 'new' }]);
});

test('while no promotions are known, the first answer counts, and then the latest one', async () => {
  const { answers, asked } = await askTwice();
  answers[0]?.('first');
  expect(await asked[0]).toBe(true);
  expect(read(vouchersSlice.selectors.promotions)).toEqual([{ id: 'first' }]);
  answers[1]?.('latest');
  expect(await asked[1]).toBe(true);
  expect(read(vouchersSlice.selectors.promotions)).toEqual([{ id: 'latest' }]);
});
