import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { ReservedRoom } from './ReservedRoom';
import { RowsLoader } from './RowsLoader';

const open = (isLate: boolean, hasPart = true) =>
  render(
    <ReservedRoom name="bill" isLate={isLate}>
      {hasPart && <Text>₱100</Text>}
    </ReservedRoom>,
  );
const keptHeight = () => {
  const [rows] = screen.UNSAFE_queryAllByType(RowsLoader);
  return rows ? StyleSheet.flatten((rows.children[0] as typeof rows).props).height : 0;
};

test('a part that loads late gets as much room as it took last time', () => {
  open(true);
  expect(keptHeight()).toBe(0);

  open(false);
  fireEvent(screen.getByText('₱100').parent!, 'layout', { nativeEvent: { layout: { height: 200 } } });
  open(true);
  expect(screen.queryByText('₱100')).toBeNull();
  expect(keptHeight()).toBe(200);

  open(false, false);
  open(true);
  expect(keptHeight()).toBe(0);
});

test('a part that may still grow gets as much room as it took last time, until it is complete', () => {
  const draw = (mayGrow: boolean) => (
    <ReservedRoom name="prices" mayGrow={mayGrow}>
      <Text>₱9.80</Text>
    </ReservedRoom>
  );
  const measured = (height: number) =>
    fireEvent(screen.getByText('₱9.80').parent!, 'layout', { nativeEvent: { layout: { height } } });
  const leastHeight = () => StyleSheet.flatten(screen.root.props.style)?.minHeight;
  render(draw(false));
  measured(60);
  const { rerender } = render(draw(true));
  measured(40);
  rerender(draw(true));
  expect(leastHeight()).toBe(60);
  rerender(draw(false));
  expect(leastHeight()).toBeUndefined();
  // The content was 40 high at the end, so the phone stores 40.
  render(draw(true));
  expect(leastHeight()).toBe(40);
});
