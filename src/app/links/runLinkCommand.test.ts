import { showToast } from '@/platform/messages/toast';
import { runLinkCommand } from './runLinkCommand';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

const mockOpen = jest.fn();
let mockIsOffline = true;
jest.mock('./deepLinkCommands', () => {
  if (mockIsOffline) throw new Error('No network');
  return { deepLinkCommands: { rewards: mockOpen } };
});

test('if the code for links can not be loaded, the last link is followed as soon as it can', async () => {
  jest.useFakeTimers();
  runLinkCommand('rewards', { id: '6' });
  runLinkCommand('rewards', { id: '7' });
  await jest.advanceTimersByTimeAsync(12_000);
  expect(showToast).toHaveBeenCalledTimes(2);
  mockIsOffline = false;
  await jest.advanceTimersByTimeAsync(5000);
  expect(mockOpen.mock.calls).toEqual([[{ id: '7' }]]);
});
