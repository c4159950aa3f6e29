import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { customerTestIds } from '@/storetools/customerTestIds';
import AddSukiTransaction from './AddSukiTransaction';

jest.mock('@/ui/templates/SimpleTemplate', () => ({
  SimpleTemplate: ({ children }: { children: unknown }) => children,
}));
jest.mock('@/platform/device/datePicker', () => ({ pickDate: jest.fn() }));

const { AMOUNT_INPUT_FIELD, SAVE_BTN } = customerTestIds.SUKI_UTANG_CREDIT_SCREEN_TEST_ID;
const prefix = customerTestIds.SUKI_UTANG_PAY_SCREEN_TEST_ID.SUKI_UTANG_PAY_PREFIX;

test('a payment that was booked without an answer is never replaced by the next one', async () => {
  const pay = async (amount: string, entryCount: number) => {
    sessionOperations.signIn('token');
    sessionOperations.setMPINVerified(true);
    const contact = { phone_number: '09171234567', transactions: Array(entryCount) };
    const props = { route: { params: { contact, outstandingDue: 500 } } } as unknown;
    const { unmount } = render(<AddSukiTransaction {...(props as ScreenProps<'AddSukiTransaction'>)} />);
    fireEvent.changeText(screen.getByTestId(prefix + AMOUNT_INPUT_FIELD), amount);
    await act(async () => {
      fireEvent.press(screen.getByTestId(prefix + SAVE_BTN));
      await whenNoRequestRuns();
    });
    // The app closes the form because the sign-in has expired.
    act(() => sessionOperations.setTokenExpired(true));
    unmount();
  };
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '7');
  const requests = fakeBackEnd(() => undefined);
  await pay('100', 1);
  // The customer has also bought something for 100 on credit, so the debt is the same as before.
  await pay('50', 3);
  const entries = requests.filter(({ method }) => method === 'POST').map(({ name }) => name);
  expect([entries.length, new Set(entries).size]).toEqual([2, 2]);
});
