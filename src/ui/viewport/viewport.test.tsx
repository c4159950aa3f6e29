import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import { InViewport } from './InViewport';
import { ViewportTracker } from './ViewportTracker';

jest.useFakeTimers();

const scrolled = { down: 0, across: 0 };
// The left edge, top edge, width and height of each element. `list` is 250 high. `inner` is a list inside `list`. It
// begins at 300, so the owner has to scroll down to see it.
const places: Record<string, () => readonly [number, number, number, number]> = {
  list: () => [0, 0, 300, 250],
  row0: () => [0, -scrolled.down, 300, 100],
  inner: () => [0, 300 - scrolled.down, 300, 100],
  item0: () => [-scrolled.across, 300 - scrolled.down, 100, 100],
  item9: () => [900 - scrolled.across, 300 - scrolled.down, 100, 100],
  early: () => [0, 490 - scrolled.down, 300, 100],
};
jest.mock('./viewport', () => {
  const real = jest.requireActual('./viewport');
  return {
    ...real,
    measure: async (view: { props: { testID: string; children?: unknown } }) => {
      const name = view.props.testID ?? (view.props.children as { props: { testID: string } }).props.testID;
      const [left, top, width, height] = places[name]!();
      return { left, top, right: left + width, bottom: top + height };
    },
  };
});

test('reports each time an item comes into view, even in a list inside a list', async () => {
  const seen: string[] = [];
  const watched = (name: string, ratio?: number) => (
    <InViewport testID={name} onEnter={() => seen.push(name)} preTriggerRatio={ratio} />
  );
  const settle = () => act(() => jest.advanceTimersByTimeAsync(500));
  const scroll = async (list: string, to: Partial<typeof scrolled>) => {
    Object.assign(scrolled, to);
    fireEvent.scroll(screen.getByTestId(list), { nativeEvent: {} });
    await settle();
    return seen.splice(0);
  };
  const onScroll = jest.fn();
  render(
    <ViewportTracker>
      <ScrollView testID="list" onScroll={onScroll}>
        {watched('row0')}
        <View>
          <ViewportTracker>
            <ScrollView horizontal testID="inner">
              {watched('item0')}
              {watched('item9')}
            </ScrollView>
          </ViewportTracker>
        </View>
        {watched('early', 1)}
      </ScrollView>
    </ViewportTracker>,
  );
  await settle();
  expect(seen.splice(0).sort()).toEqual(['early', 'row0']);
  expect(await scroll('list', { down: 200 })).toEqual(['item0']);
  expect(onScroll).toHaveBeenCalledTimes(1);
  expect(await scroll('inner', { across: 800 })).toEqual(['item9']);
  expect(await scroll('list', { down: 0 })).toEqual(['row0']);
});
