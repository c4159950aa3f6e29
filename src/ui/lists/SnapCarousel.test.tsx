import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView, Text } from 'react-native';
import { SnapCarousel, type SnapCarouselHandle } from './SnapCarousel';

const width = 300;
const scrollTo = jest.spyOn(ScrollView.prototype as unknown as { scrollTo: (to: object) => void }, 'scrollTo');
const comeTo = (x: number) => {
  const nativeEvent = { contentOffset: { x }, layoutMeasurement: { width } };
  fireEvent.scroll(screen.getByTestId('slides'), { nativeEvent });
  act(() => jest.advanceTimersByTime(200));
};
const draw = (settings: { loop?: boolean; autoplayInterval?: number }) => {
  const onSnap = jest.fn();
  const ref = createRef<SnapCarouselHandle>();
  render(
    <SnapCarousel
      ref={ref}
      testID="slides"
      data={['rice', 'soap', 'salt', 'milk']}
      renderItem={({ item }) => <Text>{item}</Text>}
      onSnap={onSnap}
      {...settings}
    />,
  );
  fireEvent(screen.getByTestId('slides'), 'layout', { nativeEvent: { layout: { width } } });
  scrollTo.mockClear();
  return { onSnap, carousel: ref };
};
beforeEach(() => jest.useFakeTimers());

test('reports whether the owner swiped, and shows the first slide again after the last', () => {
  const { onSnap, carousel } = draw({ loop: true });
  comeTo(6 * width);
  expect(onSnap).toHaveBeenLastCalledWith(3, false, 3 * width);
  carousel.current?.snapToItem(0);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 7 * width, animated: true });
  fireEvent(screen.getByTestId('slides'), 'scrollBeginDrag');
  comeTo(7 * width);
  expect(onSnap).toHaveBeenCalledTimes(1);
  fireEvent(screen.getByTestId('slides'), 'scrollEndDrag');
  act(() => jest.advanceTimersByTime(200));
  expect(onSnap).toHaveBeenLastCalledWith(0, true, 0);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 3 * width, animated: false });
});

test('plays until its last slide, but pauses while it is touched or stopped', () => {
  const { carousel } = draw({ autoplayInterval: 1000, loop: false });
  const waitForMove = () => {
    scrollTo.mockClear();
    act(() => jest.advanceTimersByTime(1500));
    return scrollTo.mock.calls.length > 0;
  };
  expect(waitForMove()).toBe(true);
  fireEvent(screen.getByTestId('slides'), 'touchStart');
  expect(waitForMove()).toBe(false);
  fireEvent(screen.getByTestId('slides'), 'touchEnd');
  expect(waitForMove()).toBe(true);
  act(() => carousel.current?.stopAutoplay());
  expect(waitForMove()).toBe(false);
  act(() => carousel.current?.startAutoplay());
  expect(waitForMove()).toBe(true);
  comeTo(3 * width);
  expect(waitForMove()).toBe(false);
});
