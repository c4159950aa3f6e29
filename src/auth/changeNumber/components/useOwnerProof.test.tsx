import { renderHook } from '@testing-library/react-native';
import { addOwnerProof, beginNumberChange, endNumberChange, type OwnerProof } from '@/auth/state/numberChangeProof';
import { useOwnerProof } from './useOwnerProof';

const mockNavigate = jest.fn();
jest.mock('@/core/useNavigation', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));
jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

const mobile = '9171234567';
const open = () => {
  mockNavigate.mockClear();
  renderHook(() => useOwnerProof(mobile));
  return mockNavigate.mock.lastCall?.[0] ?? 'stays';
};

test.each<[string, readonly OwnerProof[], string]>([
  ['nothing', [], 'ChangeNumberScreen'],
  ['the MPIN alone', ['mpin'], 'ChangeNumberScreen'],
  ['the answers alone', ['answers'], 'ChangeNumberScreen'],
  ['both', ['mpin', 'answers'], 'stays'],
])('an account with both proofs needs both of them: the owner gave %s', (_, given, outcome) => {
  beginNumberChange(mobile, ['mpin', 'answers']);
  for (const proof of given) addOwnerProof(mobile, proof);
  expect(open()).toBe(outcome);
});

test('a proof counts for its own number, for ten minutes, and for one change', () => {
  const later = jest.spyOn(Date, 'now');
  const prove = (number: string) => {
    beginNumberChange(number, ['mpin']);
    addOwnerProof(number, 'mpin');
  };
  prove('9170000000');
  expect(open()).toBe('ChangeNumberScreen');
  prove(mobile);
  expect(open()).toBe('stays');
  later.mockReturnValue(Date.now() + 10 * 60_000);
  expect(open()).toBe('ChangeNumberScreen');
  later.mockRestore();
  prove(mobile);
  endNumberChange();
  expect(open()).toBe('ChangeNumberScreen');
});
