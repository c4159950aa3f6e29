import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { currentPurchase, paymentDetailsSlice, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { useProductSale } from './useProductSale';

jest.mock('@/ui/overlays/bottomSheetHelpers', () => ({
  closeBottomSheetByRef: jest.fn(),
  showBottomSheetByRef: jest.fn(),
}));

const load = { eService: 'telco', selectedMerchant: { key: 'huni' }, sku: 'Load 50', amount: 50 };
const tenOff = {
  apply_adapter_coupon: { sessionId: 's1', couponsEffects: [{ discount: 10, reward_type: 'DISCOUNT' }] },
};

test('a coupon takes off no more than the price', async () => {
  connectSlices(paymentDetailsSlice);
  dispatch(startPurchase({ ...load, amount: 8 }));
  fakeBackEnd(() => ({ body: { data: tenOff } }));
  const { result } = renderHook(() => useProductSale({ spendable: 500, useCase: 'load' }));
  await act(async () => {
    result.current.apply({ code: 'LOAD10' });
    await whenNoRequestRuns();
  });
  expect(currentPurchase().promoInfo?.discount).toBe(8);
});

test('a coupon that is answered late stays out of a sale that a link has opened', async () => {
  connectSlices(paymentDetailsSlice);
  const bill = { eService: 'billers', selectedMerchant: { name: 'Meralink' } };
  dispatch(startPurchase(load));
  fakeBackEnd(() => ({ body: { data: tenOff } }));
  let isFocused = true;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={{ isFocused: () => isFocused } as never}>{children}</NavigationContext.Provider>
  );
  const { result } = renderHook(() => useProductSale({ spendable: 500, useCase: 'load' }), { wrapper });
  await act(async () => {
    result.current.apply({ code: 'LOAD10' });
    isFocused = false;
    dispatch(startPurchase(bill));
    await whenNoRequestRuns();
  });
  expect(currentPurchase()).toEqual(bill);
});
