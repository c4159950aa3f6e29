import { showToast } from './toast';

const mockShow = jest.fn();
jest.mock('react-native', () => ({
  Platform: {},
  ToastAndroid: { show: (message: string) => mockShow(message) },
}));

test('a message that waits for another comes soon, even if the phone’s clock is set back', () => {
  jest.useFakeTimers();
  showToast('Paid', { isShort: true });
  jest.setSystemTime(Date.now() - 3_600_000);
  showToast('Not known yet', { isShort: true, isOver: () => false });
  jest.advanceTimersByTime(2000);
  expect(mockShow.mock.calls).toEqual([['Paid'], ['Not known yet']]);
});
