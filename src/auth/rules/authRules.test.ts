import { defaultDark } from '@/ui/theme/palettes/defaultDark';
import { earliestOpening, toLoginMethods } from './loginMethods';
import { getAttemptsLeft, toMPINFailure } from './mpinFailure';
import { checkIsValidMPIN } from './mpinFlowHelpers';
import { generateInvalidOTPTrialsMessage } from './otpHelpers';
import {
  availableAuthenticationMethods,
  getAuthMethodsCommaSeparated,
  getVerificationOptions,
  unAvailableAuthenticationMethods,
} from './verificationOptionList';

test.each([
  ['1111', true],
  ['1234', true],
  ['3210', true],
  ['4321', true],
  ['1357', false],
  ['8901', false],
  ['1123', false],
])('%s is too easy to guess: %s', (mpin, isRefused) => {
  expect(checkIsValidMPIN(mpin)).toBe(isRefused);
});

const active = { status: 'ACTIVE', blocked: false };

test('a way is offered only when the answer says so', () => {
  const otp = { sms: active, viber: { status: 'INACTIVE', blocked: false } };
  expect(toLoginMethods({ otp, mpin: { ...active, blocked: true, blocked_until: '10:00' } })).toMatchObject({
    smsOTPShow: true,
    smsOTPBlocked: false,
    viberOTPShow: false,
    viberOTPBlocked: false,
    callOTPShow: false,
    callOTPBlocked: true,
    callOTPlockedUntil: null,
    mpinShow: true,
    mpinBlocked: true,
    mpinBlockedUntil: '10:00',
  });
  const pending = ['FOR_NOMINATION', 'DEVICE_VERIFICATION_PENDING', 'DISABLED', 'RESET_REQUEST_PENDING'];
  for (const mpin of [null, ...pending.map((status) => ({ status, blocked: false, blockedUntil: '10:00' }))]) {
    expect(toLoginMethods({ mpin })).toMatchObject({ mpinShow: false, mpinBlocked: true, mpinBlockedUntil: null });
  }
});

test('a way is open if the answer says nothing about a block', () => {
  expect(toLoginMethods({ otp: { sms: { status: 'ACTIVE' } } })).toMatchObject({
    smsOTPShow: true,
    smsOTPBlocked: false,
  });
});

test('a blocked way is still shown, with the time when it opens again', () => {
  const authMethods = toLoginMethods({ otp: { sms: { ...active, blocked: true, blockedUntil: '14:05' } }, mpin: null });
  expect(getVerificationOptions({ authMethods, source: 'risk_auth', appTheme: defaultDark })).toMatchObject([
    { show: false, disabled: true },
    { show: true, disabled: true, blockedUntilTime: '14:05' },
    { show: false, disabled: true },
    false,
  ]);
});

test('if every way is blocked, the earliest time is given', () => {
  const ways = [
    { blockedUntilTime: '2027-01-05 16:30:00' },
    { blockedUntilTime: null },
    { blockedUntilTime: '2027-01-05 14:05:00' },
  ];
  expect([earliestOpening(ways), earliestOpening([{}])]).toEqual(['Jan 5, 2:05 PM', '']);
});

test('setting up an MPIN offers a voice call in place of the MPIN', () => {
  const authMethods = toLoginMethods({ otp: { sms: active, viber: active, call: active }, mpin: active });
  const labels = (source: string) =>
    getVerificationOptions({ authMethods, source, appTheme: defaultDark }).map((option) =>
      option ? option.label : false,
    );
  expect(labels('risk_auth')).toEqual(['4-digit password', 'OTP sa text', 'OTP sa Viber', false]);
  expect(labels('create')).toEqual([false, 'OTP sa text', 'OTP sa Viber', 'OTP sa tawag']);
});

test('events name the ways that are open and those that are blocked', () => {
  const blocked = { smsOTPBlocked: true, mpinBlocked: true, viberOTPBlocked: true, callOTPBlocked: true };
  expect([availableAuthenticationMethods().length, availableAuthenticationMethods(blocked).length]).toEqual([4, 0]);
  expect(unAvailableAuthenticationMethods(blocked)).toHaveLength(3);
  expect(getAuthMethodsCommaSeparated(toLoginMethods({ otp: { sms: active }, mpin: active }))).toEqual([
    'OTP sa text',
    '4-digit password',
  ]);
});

const refused = (message: string, data?: object) => ({ graphQLErrors: [{ message, data }] }) as never;

test.each([
  [
    'Naka-block muna ang password mo hanggang 10:30 PM para sa seguridad ng account mo',
    undefined,
    { isLimitExceeded: true, isDeviceBlocked: false, blockedTime: 4, blockedUntil: '10:30 PM' },
  ],
  [
    'Your password is blocked until 10:30 PM to keep your account safe',
    undefined,
    { isLimitExceeded: true, blockedUntil: '10:30 PM' },
  ],
  ['May 2 beses pa para subukang muli', undefined, { message: 'May 2 beses pa para subukang muli' }],
  [
    '',
    { msg: 'Blocked', is_device_blocked: true, blocked_time: 24, blocked_until: 'tomorrow' },
    { isDeviceBlocked: true, message: 'Blocked', blockedTime: 24, blockedUntil: 'tomorrow' },
  ],
])('the result of a refused MPIN is read from the answer: %s', (message, data, failure) => {
  expect(toMPINFailure(refused(message, data))).toMatchObject(failure);
});

test('the number of tries left is read from the message', () => {
  expect(getAttemptsLeft('May 2 beses pa para subukang muli')).toBe(2);
  expect(getAttemptsLeft('May  1  beses pa para subukang muli')).toBe(1);
  expect(getAttemptsLeft('Mali ang password. May 1 beses pa para subukang muli')).toBe(1);
  expect(getAttemptsLeft('Wrong password. You have 2 left to try again')).toBe(2);
  expect(getAttemptsLeft('Ubos na ang subok')).toBe(0);
});

test('the message for a wrong code tells how many tries are left, if the services tell it', () => {
  expect(generateInvalidOTPTrialsMessage(2, 'call')).toMatch(/tawag.*\n\n2 subok na lang$/s);
  expect(generateInvalidOTPTrialsMessage(undefined, 'call')).not.toContain('subok na lang');
});
