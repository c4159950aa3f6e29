import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { loadProducts } from '@/catalog/requests/loadProducts';
import { whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { uiTexts } from '@/ui/texts';
import { QuantityAddMinus } from './QuantityAddMinus';

jest.mock('@/catalog/requests/loadProducts', () => ({ loadProducts: jest.fn() }));
jest.mock('./RecommendedOOSModal', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    RecommendedOOSModal: ({ recommendedItems }: { recommendedItems: readonly { id: string }[] }) => (
      <Text>{`instead: ${recommendedItems.map(({ id }) => id)}`}</Text>
    ),
  };
});
jest.mock('@/ui/modals/ItemOutOfStockModal', () => {
  const { Text } = jest.requireActual('react-native');
  return { ItemOutOfStockModal: () => <Text>out of stock</Text> };
});

const show = async (substitutes: string[], isDisable = true) => {
  const onAddQuantity = jest.fn();
  render(
    <QuantityAddMinus
      productInfo={{ id: '1', substitutes }}
      isDisable={isDisable}
      onAddQuantity={onAddQuantity}
      plusButtonId="plus"
    />,
  );
  await act(whenNoRequestRuns);
  return onAddQuantity;
};

test("a product that is out of stock can't be added, and others are offered instead, with the best first", async () => {
  jest.mocked(loadProducts).mockResolvedValue({ items: [{ id: '3' }, { id: '2' }], withdrawnIds: [] } as never);
  const onAddQuantity = await show(['2', '3']);
  expect(screen.queryByText(/instead/)).toBeNull();
  fireEvent.press(screen.getByTestId('plus'));
  expect(screen.getByText('instead: 2,3')).toBeTruthy();
  expect(onAddQuantity).not.toHaveBeenCalled();
});

test("if other products can't load, the owner learns at once that this one is out of stock", async () => {
  jest.mocked(loadProducts).mockRejectedValue(new Error('no answer'));
  await show(['2']);
  expect(screen.getByText('out of stock')).toBeTruthy();
});

test('for a product that is in stock, no other products are loaded', async () => {
  jest.mocked(loadProducts).mockClear();
  const onAddQuantity = await show(['2'], false);
  fireEvent.press(screen.getByTestId('plus'));
  expect(onAddQuantity).toHaveBeenCalled();
  expect(loadProducts).not.toHaveBeenCalled();
});

const Chooser = () => {
  const [quantity, setQuantity] = useState(0);
  return (
    <>
      <QuantityAddMinus
        quantity={quantity}
        changeQuantity={setQuantity}
        onMinusQuantity={() => setQuantity(quantity - 1)}
        minusButtonId="minus"
      />
      <Text>{`chosen: ${quantity}`}</Text>
    </>
  );
};

test('if the owner types a quantity and then changes it with a button, the new quantity stays', () => {
  render(<Chooser />);
  const field = screen.getByLabelText(uiTexts.QUANTITY);
  fireEvent.changeText(field, '1');
  fireEvent.press(screen.getByTestId('minus'));
  expect(field.props.value).toBe('0');
  fireEvent(field, 'blur');
  expect(screen.getByText('chosen: 0')).toBeTruthy();
});
