import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ScreenProps } from '@/core/feature';
import { sessionOperations } from '@/core/session';
import { connectSlices } from '@/core/state/connectSlices';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { customerTestIds } from '@/storetools/customerTestIds';
import { sukiCustomersSlice } from '@/storetools/state/sukiCustomersSlice';
import VerifySukiCustomer from './VerifySukiCustomer';

jest.mock('@/ui/templates/SimpleTemplate', () => ({
  SimpleTemplate: ({ children }: { children: unknown }) => children,
}));
const mockKeys: { onKeyPress?: (report: object) => void } = {};
jest.mock('@/ui/keypad/ZTKeypad', () => ({
  ZTKeypad: (props: object) => {
    Object.assign(mockKeys, props);
    return null;
  },
}));

test('a refused code of a customer is sent again only once it has changed', async () => {
  connectSlices(sukiCustomersSlice);
  sessionOperations.signIn('token');
  const sent = fakeBackEnd(({ body }) =>
    String(body).includes('otp') ? { body: { errors: [{ message: 'Wrong code', code: 'REFUSED' }] } } : { body: {} },
  );
  const codes = () => sent.flatMap(({ body }) => /"otp":"(\d+)"/.exec(String(body))?.[1] ?? []);
  const props = { route: { params: { contact: { phone_number: '09171234567' } } } };
  render(<VerifySukiCustomer {...(props as unknown as ScreenProps<'VerifySukiCustomer'>)} />);
  const send = async (code = '') => {
    for (const character of code) act(() => mockKeys.onKeyPress?.({ character }));
    await act(async () => {
      fireEvent.press(screen.getByTestId(customerTestIds.VERIFY_SUKI_SCREEN_TEST_ID.CONTINUE_BTN));
      await whenNoRequestRuns();
    });
  };
  await send('111111');
  await send();
  await send('222222');
  expect(codes()).toEqual(['111111', '222222']);
});
