import { askInTurn } from './askInTurn';

const mockAppState = { currentState: 'active' };
jest.mock('react-native', () => ({
  get AppState() {
    return mockAppState;
  },
}));

test('one question is open at a time, and one that is never answered holds up the others only while it is open', async () => {
  jest.useFakeTimers();
  const open: string[] = [];
  const answers: Record<string, (answer: Promise<string>) => void> = {};
  const ask = (name: string) =>
    askInTurn(() => {
      open.push(name);
      return new Promise<string>((resolve) => {
        answers[name] = resolve;
      });
    });
  const [messages, camera, contacts] = ['messages', 'camera', 'contacts'].map(ask);
  ask('location');
  mockAppState.currentState = 'background';
  await jest.advanceTimersByTimeAsync(60_000);
  expect(open).toEqual(['messages']);
  answers.messages!(Promise.resolve('yes'));
  await expect(messages).resolves.toBe('yes');
  await jest.advanceTimersByTimeAsync(0);
  expect(open).toEqual(['messages', 'camera']);
  answers.camera!(Promise.reject(new Error('no')));
  await expect(camera).rejects.toThrow('no');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(open).toEqual(['messages', 'camera', 'contacts']);

  mockAppState.currentState = 'active';
  await jest.advanceTimersByTimeAsync(3000);
  expect(open).toEqual(['messages', 'camera', 'contacts', 'location']);
  answers.contacts!(Promise.resolve('late'));
  await expect(contacts).resolves.toBe('late');
});
