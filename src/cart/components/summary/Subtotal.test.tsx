import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { checkoutSlice } from '@/checkout/state/checkoutSlice';
import { connectSlices } from '@/core/state/connectSlices';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { dispatch } from '@/core/state/store';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { toBundleEntry } from '@/goods/rules/cart/lines/cashbackBundle';
import { updateDataContext } from '@/goods/state/dataContext';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { Subtotal } from './Subtotal';

const store = connectSlices(myCartSlice, vouchersSlice, checkoutSlice, featureFlagsSlice);

test('the coins shown for a cart include those of its cashback bundle', () => {
  const supplier = { id: '1', name: 'Tala' };
  updateDataContext({ merchants: [supplier] });
  const trigger = cartEntry('box', 1, { product_template_id: '7', isDiscoveryItem: true });
  const bundle = toBundleEntry(trigger, [{ id: 'soap', price: 50 }]);
  dispatch(addToCart({ box: trigger, [bundle.productInfo.id]: bundle }));
  render(
    <Provider store={store}>
      <Subtotal merchant={supplier} />
    </Provider>,
  );
  screen.getByText('₱40.00');
});
