import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { tick } from '@/checkout/rules/order/balancesLeft';
import { checkoutSlice } from '@/checkout/state/checkoutSlice';
import { PAYMENT_OPTIONS } from '@/contract/payments';
import type { MerchantRecord } from '@/contract/records/merchant';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { resetSelectedPaymentOption } from '@/goods/rules/cart/payloads/checkoutPayloads';
import { updateDataContext } from '@/goods/state/dataContext';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { UserContext } from '@/profile/state/userContext';
import { useOrderPayloads } from './useOrderPayloads';

const mockToast = jest.fn();
jest.mock('@/ui/overlays/Toast', () => ({ Toast: ({ message }: { message: string }) => mockToast(message) }));

const store = connectSlices(myCartSlice, vouchersSlice, checkoutSlice, creditServicesSlice);
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('the owner is told when an order changes to cash, unless the owner chose cash', () => {
  const points = 200;
  UserContext.update({ profileDetails: { ...UserContext.get().profileDetails, points } });
  updateDataContext({ merchants: ['1', '2'].map((id) => ({ id, name: `Supplier ${id}` }) as MerchantRecord) });
  dispatch(addToCart({ soap: cartEntry('soap', 2), rice: cartEntry('rice', 2, { merchant_id: '2' }) }));
  const { result } = renderHook(useOrderPayloads, { wrapper });
  const change = (merchant_id: string, more: object) =>
    act(() => result.current.onPayloadChanged({ merchant_id, ...more }));
  const byCoins = { payment_option_id: PAYMENT_OPTIONS.TOKARA, points_to_use: points };

  change('1', { isSelected: true, ...byCoins });
  change('1', resetSelectedPaymentOption({}));
  expect(mockToast).not.toHaveBeenCalled();

  change('2', byCoins);
  change('1', byCoins);
  const { orderPayload } = result.current;
  change('2', tick(orderPayload[1]!, orderPayload, { points }));
  expect(mockToast.mock.calls).toEqual([[expect.stringContaining('Supplier 2')]]);
});
