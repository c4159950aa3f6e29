import { act, render, screen } from '@testing-library/react-native';
import { ZTFlashMessage } from './ZTFlashMessage';

jest.useFakeTimers();
const onClose = jest.fn();
const message = (show: boolean) => <ZTFlashMessage title="Nakopya na" show={show} autoClose onClose={onClose} />;
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
beforeEach(() => onClose.mockClear());

test('closes by itself, once', () => {
  render(message(true));
  wait(4999);
  expect(onClose).not.toHaveBeenCalled();
  wait(20_000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('does not report closing after the caller has hidden it', () => {
  const { rerender } = render(message(true));
  wait(3000);
  rerender(message(false));
  expect(screen.queryByText('Nakopya na')).toBeNull();
  wait(20_000);
  expect(onClose).not.toHaveBeenCalled();
});
