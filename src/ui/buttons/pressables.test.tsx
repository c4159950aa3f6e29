import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { afterPaint } from '@/platform/device/idle';
import { markScreenShown } from './isIntendedPress';
import { TextLink, TouchableOpacity } from './pressables';

jest.unmock('./isIntendedPress');

const drawn = () => act(() => new Promise<void>((resolve) => afterPaint(resolve)));
const press = (label: string, timeStamp?: number) =>
  fireEvent.press(screen.getByText(label), { nativeEvent: { timeStamp } });

test('only the first press counts until the screen shows its result', async () => {
  const answer = jest.fn();
  render(
    <>
      <TouchableOpacity onPress={() => answer('good')}>
        <Text>Good</Text>
      </TouchableOpacity>
      <TextLink onPress={() => answer('bad')}>Bad</TextLink>
    </>,
  );
  press('Good');
  press('Good');
  press('Bad');
  expect(answer.mock.calls).toEqual([['good']]);

  await drawn();
  press('Bad');
  expect(answer).toHaveBeenLastCalledWith('bad');
  await drawn();
});

test('a press from before the screen appeared does not count', () => {
  const open = jest.fn();
  render(<TextLink onPress={open}>Order</TextLink>);
  const before = performance.now();
  markScreenShown();
  press('Order', before - 1);
  expect(open).not.toHaveBeenCalled();
  press('Order', performance.now());
  expect(open).toHaveBeenCalledTimes(1);
});

test('a button ignores presses until its request is answered', async () => {
  let answer = () => {};
  const send = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        answer = resolve;
      }),
  );
  render(
    <TouchableOpacity onPress={send}>
      <Text>Send</Text>
    </TouchableOpacity>,
  );
  press('Send');
  await drawn();
  press('Send');
  expect(send).toHaveBeenCalledTimes(1);

  answer();
  await drawn();
  press('Send');
  expect(send).toHaveBeenCalledTimes(2);
});

test.each([{ countsEach: true }, { accessibilityRole: 'checkbox' as const }])('each press counts with %j', (kind) => {
  const count = jest.fn();
  render(
    <TouchableOpacity onPress={count} {...kind}>
      <Text>7</Text>
    </TouchableOpacity>,
  );
  press('7');
  press('7');
  expect(count).toHaveBeenCalledTimes(2);
});
