import { render, screen } from '@testing-library/react-native';
import { challengeTestIds } from '@/rewards/challenge/testIds';
import { SpcProduct } from './SpcProduct';

test('a product has no price of the store yet if the service sends “0.00”', () => {
  const product = { id: '1', store_price: '0.00' } as never;
  const open = () => {};
  render(
    <SpcProduct forceDisplayPrice product={product} onViewPriceDetails={open} onAddPriceDetails={open} screenName="" />,
  );
  screen.getByTestId(challengeTestIds.ADD_PRICE_BTN);
});
