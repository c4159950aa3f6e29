import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { connectSlices } from '@/core/state/connectSlices';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { ItemInCart } from './ItemInCart';

const store = connectSlices(featureFlagsSlice);

const mockReport = jest.fn();
jest.mock('@/analytics/events/cart', () => ({ useHitPromoTarget: () => ({ runEventHitPromoTarget: mockReport }) }));

test('a reached target is reported once, and not because a cart rule gives coins', () => {
  const coins = { promo_type: 'DYNAMIC_REBATE', rebate_type: 'PERCENTAGE', rebate_value: 5 };
  const item = (quantity: number) => (
    <Provider store={store}>
      <ItemInCart
        item={cartEntry('soap', quantity, {
          points_rate: 1,
          promoData: { ...coins, metric: 'order_quantity', target_value: 10 },
          appliedCrpPromos: [coins],
        })}
      />
    </Provider>
  );
  const { rerender } = render(item(3));
  expect(mockReport).not.toHaveBeenCalled();
  rerender(item(10));
  rerender(item(11));
  expect(mockReport).toHaveBeenCalledTimes(1);
});

test.each([
  [{ format: 'case', size: '24 x 55g' }, '2 case'],
  [{ size: '24 x 55g' }, '× 2'],
])('with %j, the line names the size and the quantity', (facts, quantity) => {
  render(
    <Provider store={store}>
      <ItemInCart item={cartEntry('Noodles', 2, facts)} />
    </Provider>,
  );
  expect(screen.getByText('Noodles 24 x 55g')).toBeOnTheScreen();
  expect(screen.getByText(quantity)).toBeOnTheScreen();
});
