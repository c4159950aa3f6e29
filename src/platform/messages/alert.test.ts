import { showAlert } from './alert';

const mockShown: string[] = [];
const mockListeners = new Set<(state: string) => void>();
const mockAppState = {
  currentState: 'background',
  addEventListener: (_: 'change', listener: (state: string) => void) => {
    mockListeners.add(listener);
    return { remove: () => mockListeners.delete(listener) };
  },
};
jest.mock('react-native', () => ({
  Alert: { alert: (title: string) => mockShown.push(title) },
  get AppState() {
    return mockAppState;
  },
}));

test('a message waits until the app is in front', () => {
  const change = (state: string) => {
    mockAppState.currentState = state;
    for (const listener of [...mockListeners]) listener(state);
  };
  showAlert('Pay once more?', '');
  expect(mockShown).toEqual([]);
  for (const state of ['active', 'background', 'active']) change(state);
  expect(mockShown).toEqual(['Pay once more?']);
  showAlert('Not paid', '');
  expect(mockShown).toEqual(['Pay once more?', 'Not paid']);
});
