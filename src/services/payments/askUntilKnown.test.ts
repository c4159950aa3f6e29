import { askUntilKnown } from './askUntilKnown';

const mockApp = { currentState: 'background', comeBack: () => {} };
jest.mock('react-native', () => ({
  ...jest.requireActual('react-native'),
  AppState: {
    get currentState() {
      return mockApp.currentState;
    },
    addEventListener: (_: 'change', listener: (state: string) => void) => {
      mockApp.comeBack = () => {
        mockApp.currentState = 'active';
        listener('active');
      };
      return { remove: () => {} };
    },
  },
}));

test('while the owner is in another app, such as that of the bank, nothing is asked', async () => {
  jest.useFakeTimers();
  const ask = jest.fn().mockResolvedValue('paid');
  const onKnown = jest.fn();
  askUntilKnown(ask, onKnown);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ask).not.toHaveBeenCalled();
  mockApp.comeBack();
  await jest.advanceTimersByTimeAsync(0);
  expect(onKnown.mock.calls).toEqual([['paid']]);
});
