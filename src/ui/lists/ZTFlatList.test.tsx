import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ZTFlatList } from './ZTFlatList';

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
