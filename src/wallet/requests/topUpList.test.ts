import { connectSlices } from '@/core/state/connectSlices';
import { read } from '@/core/state/store';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { topupListSlice } from '@/wallet/state/topupListSlice';
import { getTopUp } from './topUpList';

test.each([{}, { topup_categories: [] }])(
  'an answer without ways to top up is a failure, and the app lists its built-in ones',
  async (data) => {
    connectSlices(topupListSlice);
    fakeBackEnd(() => ({ body: { data } }));
    await expect(getTopUp()).rejects.toThrow();
    expect(read(topupListSlice.selectors.topUpList)).not.toEqual([]);
  },
);
