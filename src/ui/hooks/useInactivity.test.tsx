import { act, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { useInactivity } from './useInactivity';

const drawn = jest.fn();
const Watched = ({ isShown }: { isShown: boolean }) => {
  const inactivity = useInactivity();
  drawn();
  return (
    <View testID="watched" {...inactivity.handlers}>
      {isShown && <Text>{inactivity.isInactive ? 'idle' : 'busy'}</Text>}
    </View>
  );
};
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const move = () => {
  const touch = { touchBank: [{}], indexOfSingleActiveTouch: 0, numberActiveTouches: 1 };
  const touchHistory = { ...touch, mostRecentTimeStamp: Date.now() };
  act(() => screen.getByTestId('watched').props.onMoveShouldSetResponderCapture({ touchHistory }));
};

beforeEach(() => {
  jest.useFakeTimers();
  drawn.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a second without a touch counts as inactive, until the next one moves', () => {
  render(<Watched isShown />);
  wait(900);
  move();
  wait(900);
  expect(screen.getByText('busy')).toBeTruthy();
  wait(100);
  expect(screen.getByText('idle')).toBeTruthy();
  move();
  expect(screen.getByText('busy')).toBeTruthy();
});

test('whoever only passes the touches on is not drawn anew', () => {
  render(<Watched isShown={false} />);
  wait(1500);
  move();
  wait(1500);
  expect(drawn).toHaveBeenCalledTimes(1);
});
