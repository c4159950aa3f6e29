import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ProductRecord } from '@/contract/records/product';
import { connectSlices } from '@/core/state/connectSlices';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { ZTProductCarouselCard } from './ZTProductCarouselCard';

const store = connectSlices(featureFlagsSlice);
const promoData = {
  promo_type: 'DYNAMIC_REBATE',
  rebate_type: 'PERCENTAGE',
  rebate_value: 2,
  metric: 'order_value',
  target_value: 0,
};

test('a small card shows the coins for the price on the card, not for a whole case', () => {
  const noodles: ProductRecord = { id: '1', merchant_id: '1', format: 'piece', price: 10, promoData };
  const product = {
    ...noodles,
    overallMaxPotentailRebate: 20,
    wholesaleItems: [{ ...noodles, id: '2', format: 'case', price: 1000 }],
  };
  render(
    <Provider store={store}>
      <ZTProductCarouselCard product={product} />
    </Provider>,
  );
  screen.getByText(/0\.20/);
  expect(screen.queryByText(/20\.00/)).toBeNull();
});
