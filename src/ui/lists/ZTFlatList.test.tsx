import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ZTFlatList } from './ZTFlatList';

jest.useFakeTimers();

const renderItem = jest.fn(({ item }: { item: string }) => <Text>{item}</Text>);
const Empty = () => <Text>empty</Text>;
const words = () => screen.getAllByText(/./).map(({ props }) => props.children);

test.each([
  ['no data', undefined, ['header', 'empty', 'footer']],
  ['an empty list', [], ['header', 'empty', 'footer']],
  ['an item', ['rice'], ['header', 'rice', 'footer']],
])('with %s', (_, data, shown) => {
  render(
    <ZTFlatList
      data={data}
      renderItem={renderItem}
      ListHeaderComponent={<Text>header</Text>}
      ListEmptyComponent={Empty}
      ListFooterComponent={<Text>footer</Text>}
    />,
  );
  expect(words()).toEqual(shown);
});

test('rows are not drawn again when more rows are added, but they are with new extra data', () => {
  renderItem.mockClear();
  const rows = Array.from({ length: 60 }, (_, row) => `row ${row}`);
  const list = (extraData: number) => (
    <ZTFlatList
      testID="list"
      data={rows}
      renderItem={renderItem}
      extraData={extraData}
      getItemLayout={(_, index) => ({ length: 50, offset: 50 * index, index })}
    />
  );
  render(list(1));
  const first = renderItem.mock.calls.length;
  const shown = screen.getByTestId('list');
  fireEvent(shown, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 300, height: 300 } } });
  fireEvent(shown, 'contentSizeChange', 300, 3000);
  act(() => jest.advanceTimersByTime(500));
  const drawn = renderItem.mock.calls.map(([{ item }]) => item);
  expect(drawn.length).toBeGreaterThan(first);
  expect(drawn).toEqual([...new Set(drawn)]);
  screen.rerender(list(2));
  expect(renderItem.mock.calls.length).toBeGreaterThan(drawn.length);
});
