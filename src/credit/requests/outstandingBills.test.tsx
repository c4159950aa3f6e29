import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { connectSlices } from '@/core/state/connectSlices';
import { outstandingBillsSlice, updateOutstandingBills } from '@/credit/state/outstandingBillsSlice';
import { useGetOutStandingBills } from './outstandingBills';

test.each([
  ['nothing was asked yet', {}, 'loading'],
  ['there are none', { isListEmpty: true }, 'loaded'],
  ['there were none, and the next look failed', { isListEmpty: true, failed: true }, 'failed'],
  ['it is tried again', { failed: true, loading: true }, 'loading'],
  ['there are some, and the next look failed', { isListEmpty: false, failed: true }, 'loaded'],
])('%s', (_, known, status) => {
  const store = connectSlices(outstandingBillsSlice);
  store.dispatch(updateOutstandingBills(known));
  const { result } = renderHook(useGetOutStandingBills, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(result.current.loaded.status).toBe(status);
});
