import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LoadedList } from './LoadedList';

const reload = () => {};

test.each([
  ['a wait', { status: 'loading' }, undefined, 'wait'],
  ['a failure', { status: 'failed' }, undefined, 'failed'],
  ['a failure to load anew', { status: 'failed' }, ['rice'], 'rice'],
  ['an empty list', { status: 'loaded' }, [], 'empty'],
  ['an answer without a list', { status: 'loaded' }, null, 'failed'],
  ['an answer with a record in place of the list', { status: 'loaded' }, {} as [], 'failed'],
  ['the next try after it', { status: 'loaded', isReloading: true }, null, 'wait'],
] as const)('%s is told as what it is', (_, loaded, data, shown) => {
  render(
    <LoadedList
      loaded={{ ...loaded, reload }}
      data={data}
      renderItem={({ item }) => <Text>{item}</Text>}
      empty={<Text>empty</Text>}
      failedText="failed"
    />,
  );
  const isWaiting = screen.queryByRole('progressbar') !== null;
  const words = ['failed', 'empty', 'rice'].filter((word) => screen.queryByText(word));
  expect([...words, ...(isWaiting ? ['wait'] : [])]).toEqual([shown]);
});
