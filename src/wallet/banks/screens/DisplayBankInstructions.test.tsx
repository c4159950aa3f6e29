import { act, render } from '@testing-library/react-native';
import type { ScreenProps } from '@/core/feature';
import { sessionOperations } from '@/core/session';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import DisplayBankInstructions from './DisplayBankInstructions';

const mockForm: { handleConfirmName?: (first: string, last: string) => void } = {};
jest.mock('@/wallet/banks/components/ConfirmName', () => ({
  ConfirmName: (props: object) => {
    Object.assign(mockForm, props);
    return null;
  },
}));
jest.mock('@/ui/templates/OrderTemplate', () => ({ OrderTemplate: ({ children }: { children: unknown }) => children }));
const mockToast = jest.fn();
jest.mock('@/ui/overlays/Toast', () => ({ Toast: ({ message }: { message: string }) => mockToast(message) }));

test.each([
  ['knows already', 409, [['BankLoginPage']], []],
  ['does not accept', 422, [], [['No such name']]],
])('a store that the linking service %s', async (_, status, opened, toasts) => {
  sessionOperations.signIn('token');
  mockToast.mockClear();
  fakeBackEnd(() => ({ status, body: { message: 'No such name' } }));
  const replace = jest.fn();
  const props = { route: { params: {} }, navigation: { replace: (screen: string) => replace(screen) } };
  render(<DisplayBankInstructions {...(props as unknown as ScreenProps<'DisplayBankInstructions'>)} />);
  await act(async () => {
    mockForm.handleConfirmName?.('Puring', 'Velasco');
    await whenNoRequestRuns();
  });
  expect([replace.mock.calls, mockToast.mock.calls]).toEqual([opened, toasts]);
});
