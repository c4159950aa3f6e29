import { TYPES } from '@/contract/catalog';
import { sessionOperations } from '@/core/session';
import { connectSlices } from '@/core/state/connectSlices';
import { read } from '@/core/state/store';
import { bannersSlice } from '@/marketing/state/bannersSlice';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { getBanners } from './marketingTools';

test('the banners of yesterday go, even if there are none today', async () => {
  sessionOperations.signIn('token');
  connectSlices(bannersSlice);
  const banner = {
    id: '1',
    type: TYPES.GENERIC_BANNER,
    start_time: '2020-01-01 00:00:00',
    end_time: '2200-01-01 00:00:00',
  };
  const answers = [[banner], []];
  fakeBackEnd(() => ({ body: { data: { response: { edges: answers.shift() } } } }));
  await getBanners();
  expect(read(bannersSlice.selectors.banners)).toHaveLength(1);
  await getBanners();
  expect(read(bannersSlice.selectors.banners)).toEqual([]);
});
