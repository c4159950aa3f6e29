import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { saveTokens } from '@/core/session/tokens';
import { connectSlices } from '@/core/state/connectSlices';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { transactionSlice } from '@/services/state/transactionSlice';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { VerifyOTP } from './VerifyOTP';

connectSlices(transactionSlice, screensHistorySlice);
saveTokens({ accessToken: 'token', refreshToken: 'renew' });

const refused = (code: string) => ({ body: { errors: [{ message: 'The server says no', code }] } });
const [used, wrong, old, blocked] = ['MS-OTP-005', 'MS-OTP-004', 'MS-OTP-006', 'MS-OTP-002'].map(refused);
const unproved = { body: { data: { transaction_verify_otp: { verified: false } } } };
const down = { status: 503 };
const busy = { status: 429, body: { message: 'Come back later' } };

const usedUp = 'Naubos na ang subok sa OTP. Gumamit muna ng ibang paraan.';

test.each([
  ['three wrong codes end the tries', '', [wrong, unproved, wrong], usedUp, [[4500]]],
  ['the server may end the tries at once', '', [used], usedUp, [[4500]]],
  ['for a new password, the other ways are offered sooner', 'create', [used], usedUp, [[200]]],
  ['only wrong codes count', '', [old, down, blocked, down, wrong], 'Mali ang OTP. 2 subok na lang', []],
  ['an old code', '', [old], 'Luma na ang OTP. Pindutin ang Ipadala ulit.', []],
  ['any other refusal shows the message of the server', '', [blocked], 'The server says no', []],
  ['a code of its own', '', [refused('NOT_RIGHT')], 'The server says no', []],
  ['a refusal by the HTTP status', '', [busy], 'Come back later', []],
])('%s', async (_, source, answers, text, ways) => {
  const queue = [...answers];
  fakeBackEnd(({ name }) => (name === 'TransactionVerifyOtp' ? queue.shift() : { body: { data: {} } }));
  const sheetRef = createRef<BottomSheet>();
  const askForWays = jest.fn();
  render(
    <VerifyOTP
      sheetRef={sheetRef}
      source={source}
      deliveryChannel="sms"
      onCompleted={jest.fn()}
      onPressBackButton={jest.fn()}
      showVerificationOptionsBottomSheet={askForWays}
    />,
  );
  act(() => sheetRef.current?.show());
  for (const _ of answers) {
    // If the server hasn't checked a code, its digits are still on the sheet and can be sent again.
    if (screen.queryByTestId('transaction-otp-submit-btn'))
      fireEvent.press(screen.getByTestId('transaction-otp-submit-btn'));
    else for (const digit of '123456') fireEvent.press(screen.getByTestId(`transaction-otp-key-${digit}`));
    await act(whenNoRequestRuns);
  }
  expect(screen.getByText(text)).toBeTruthy();
  // The same digits can't be sent again, because they may be wrong.
  expect(screen.queryByTestId('transaction-otp-submit-btn')).toBeNull();
  expect(askForWays.mock.calls).toEqual(ways);
});
