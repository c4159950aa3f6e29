import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import ChangeNumberVerifyOtp from '@/auth/changeNumber/screens/ChangeNumberVerifyOtp';
import VerifyOtp from '@/auth/signIn/screens/VerifyOtp';
import SelfSignUpVerifyOTP from '@/auth/signUp/screens/SelfSignUpVerifyOTP';
import { addOwnerProof, beginNumberChange } from '@/auth/state/numberChangeProof';
import { keyValueStore } from '@/core/keyValueStore';
import { type Navigation, type PlatformHandle, toNavigation } from '@/core/navigation';
import { gateNow, getSession, sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { showToast } from '@/platform/messages/toast';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import MPinHandler from './MPinHandler';
import NominationScreen from './NominationScreen';
import PinConfirmation from './PinConfirmation';
import PrivateVerifyOTPForMPIN from './PrivateVerifyOTPForMPIN';
import VerificationScreen from './VerificationScreen';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

const Stack = createNativeStackNavigator();
const others = ['DeviceBlocked', 'VerificationScreen', 'SecurityQuestionsVerification', 'ChangeNumberNewScreen'];

/** Opens a screen for a test. Returns a function that gives the current route. */
const open = async (Screen: ComponentType<never>, params: object = {}) => {
  const container = createNavigationContainerRef<ParamListBase>();
  const Opened = Screen as ComponentType<{ route: object; navigation: Navigation }>;
  render(
    <Provider store={store}>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="Opened">
            {({ navigation }) => (
              <Opened route={{ params }} navigation={toNavigation(navigation as unknown as PlatformHandle)} />
            )}
          </Stack.Screen>
          {others.map((name) => (
            <Stack.Screen key={name} name={name}>
              {() => null}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
  return () => container.getCurrentRoute();
};

beforeEach(() => {
  keyValueStore.clearAll();
  sessionOperations.learn({ isBlocked: false, blockedNumber: undefined });
  sessionOperations.signOut();
  sessionOperations.signIn('access');
});

const awaitsCheck = '{"status":"DEVICE_VERIFICATION_PENDING","message":"Hi"}';
const blocked = '{"blocked":true,"blockedTime":4}';

test.each([
  ['', '', 'Opened'],
  [awaitsCheck, '', 'VerificationScreen'],
  [awaitsCheck, blocked, 'DeviceBlocked'],
  ['', blocked, 'DeviceBlocked'],
  ['{"status":"ACTIVE"}', '{"blocked":false}', 'Opened'],
  ['', 'no record', 'Opened'],
])('with the MPIN status %s and the block %s, the MPIN screens begin at %s', async (status, block, route) => {
  keyValueStore.multiSet([
    ['MPIN_STATUS', status],
    ['IS_DEVICE_BLOCKED', block],
  ]);
  const shown = await open(MPinHandler);
  expect(shown()?.name).toBe(route);
  expect(getSession().mPinVerified).toBe(route === 'Opened');
  // If nobody is signed in, `mobile` is '', because the stored phone number may be another person's.
  if (route === 'DeviceBlocked') expect(shown()?.params).toMatchObject({ mobile: '' });
});

test.each([
  [{ body: { errors: [{ message: 'Not right' }] } }, 'Not right', false],
  [{ status: 401, body: { message: 'Not right' } }, 'Not right', false],
  [{ status: 503 }, envConfig.DEFAULT_ERROR_MESSAGE, true],
])(
  'after the answer %j to an MPIN, the owner reads "%s"; only without a refusal it can be sent again',
  async (answer, words, canRepeat) => {
    const requests = fakeBackEnd(({ name }) => (name === 'verifyMpin' ? answer : { body: { data: {} } }));
    await open(VerificationScreen, { source: 'login', mobile_number: '9171234567' });
    const enter = async (mpin: string) => {
      for (const digit of mpin) fireEvent.press(screen.getByTestId(`mpin-key-${digit}`));
      await act(whenNoRequestRuns);
    };
    await enter('1111');
    expect(screen.getByText(words)).toBeTruthy();
    expect(screen.queryByTestId('mpin-submit-btn') !== null).toBe(canRepeat);
    await enter('2580');
    const sent = requests
      .filter(({ name }) => name === 'verifyMpin')
      .map(({ body }) => JSON.parse(String(body)).variables.mpin);
    expect(sent).toEqual(['1111', '2580']);
  },
);

test('a right MPIN replaces the tokens of a signed-in owner, because the old ones may have ended', async () => {
  keyValueStore.set(envConfig.REFRESH_TOKEN, 'old');
  fakeBackEnd(() => ({ body: { data: { response: { accessToken: 'new', refreshToken: 'new' } } } }));
  await open(VerificationScreen, { source: 'verification', mobile_number: '9171234567' });
  for (const digit of '2580') fireEvent.press(screen.getByTestId(`mpin-key-${digit}`));
  await act(whenNoRequestRuns);
  expect(keyValueStore.get(envConfig.REFRESH_TOKEN)).toBe('new');
});

test('the late tokens of an MPIN do not replace those of a store that is signing in since', async () => {
  saveTokens({ accessToken: 'old', refreshToken: 'old' });
  fakeBackEnd(({ name }) => {
    if (name === 'verifyMpin') {
      sessionOperations.setTokenExpired(true);
      saveTokens({ accessToken: 'other store', refreshToken: 'other store' });
    }
    return { body: { data: { response: { accessToken: 'late', refreshToken: 'late' } } } };
  });
  await open(VerificationScreen, { source: 'verification', mobile_number: '9171234567' });
  for (const digit of '2580') fireEvent.press(screen.getByTestId(`mpin-key-${digit}`));
  await act(whenNoRequestRuns);
  expect(keyValueStore.get(envConfig.ACCCESS_TOKEN)).toBe('other store');
});

test.each([
  [{ is_verified: false, msg: 'Wrong' }, 'Opened', true],
  [{ is_verified: '0', msg: 'Wrong' }, 'Opened', true],
  [{ is_verified: '1', is_device_blocked: '0' }, 'ChangeNumberNewScreen', false],
  [{ is_device_blocked: true, blocked_time: 4 }, 'blocked', true],
])('before a change of number, the answer %j leads to %s', async (data, route, isNewDevice) => {
  const requests = fakeBackEnd(() => ({ body: { ok: true, data } }));
  keyValueStore.set('IS_NEW_DEVICE', true);
  const shown = await open(VerificationScreen, { source: 'edit_mobile_number', mobile_number: '9171234567' });
  for (const digit of '2580') fireEvent.press(screen.getByTestId(`mpin-key-${digit}`));
  await act(whenNoRequestRuns);
  expect(String(requests[0]?.body)).toBe('mpin=2580&mobile=09171234567&force_login=false');
  const isBlocked = gateNow() === 'blocked';
  expect([isBlocked ? 'blocked' : shown()?.name, keyValueStore.getBoolean('IS_NEW_DEVICE')]).toEqual([
    route,
    isNewDevice,
  ]);
  // The call centre gets no number to call, because the owner may have lost the phone with the stored number.
  if (isBlocked) expect(getSession().blockedNumber).toBe('');
});

test('an owner who has forgotten the MPIN reads why the new one is refused', async () => {
  fakeBackEnd(() => ({ status: 400, body: { message: 'You had this one before' } }));
  sessionOperations.signOut();
  await open(PinConfirmation, { source: 'login', mobile: '09171234567', mPin: '2580' });
  for (const digit of '2580') fireEvent.press(screen.getByTestId(`confirm-mpin-key-${digit}`));
  await act(whenNoRequestRuns);
  expect(screen.getByTestId('reset-failure-log-in-btn')).toBeTruthy();
  expect(screen.getByText('You had this one before')).toBeTruthy();
});

test('an owner whose new MPIN is refused reads why, and sends another one', async () => {
  const refused = { body: { errors: [{ message: 'You had this one before' }] } };
  const requests = fakeBackEnd(({ name }) => (name === 'setMpin' ? refused : { body: { data: {} } }));
  await open(NominationScreen, { source: 'create', mobile: '09171234567' });
  const choose = async (mpin: string) => {
    for (const digit of mpin) fireEvent.press(screen.getByTestId(`new-mpin-key-${digit}`));
    fireEvent.press(screen.getByTestId('verify-password-confirm-btn'));
    await act(whenNoRequestRuns);
  };
  await choose('1357');
  expect(screen.getAllByText('You had this one before')).toHaveLength(2);
  fireEvent.press(screen.getByTestId('mpin-result-btn'));
  await act(whenNoRequestRuns);
  await choose('2580');
  const sent = requests.filter(({ name }) => name === 'setMpin');
  expect(sent.map(({ body }) => JSON.parse(String(body)).variables.mpin)).toEqual(['1357', '2580']);
});

const mobile = '9171234567';
const codeScreens = {
  login: [VerifyOtp, { mobile, deliveryChannel: 'sms' }, 'verify-otp'],
  'forgotten MPIN': [PrivateVerifyOTPForMPIN, { source: 'login', mobile: `0${mobile}` }, 'reset-code'],
  'sign-up': [SelfSignUpVerifyOTP, { record: {}, mobileNumber: `0${mobile}`, deliveryChannel: 'sms' }, 'sign-up-otp'],
  'new number': [ChangeNumberVerifyOtp, { mobile: '9170000001', old_mobile_number: mobile }, 'new-number-code'],
  'MPIN for a new number': [VerificationScreen, { source: 'edit_mobile_number', mobile_number: mobile }, 'mpin'],
} as const;

test.each(Object.entries(codeScreens))(
  'a code that the service refuses by the HTTP status is not sent again (%s)',
  async (_, [Screen, params, id]) => {
    sessionOperations.signOut();
    beginNumberChange(mobile, ['mpin']);
    addOwnerProof(mobile, 'mpin');
    const refused = { status: 400, body: { message: 'Not right', data: { is_verified: true } } };
    fakeBackEnd(({ name }) => (/verify/i.test(name) ? refused : { body: {} }));
    await open(Screen, params);
    for (const digit of '123456') fireEvent.press(screen.getByTestId(`${id}-key-${digit}`));
    await act(whenNoRequestRuns);
    expect(screen.getByText(/Not right/)).toBeTruthy();
    expect(screen.queryByTestId(`${id}-submit-btn`)).toBeNull();
  },
);

test.each([
  [VerifyOtp, { mobile, deliveryChannel: 'sms' }, ['verify-otp-resend-btn']],
  [PrivateVerifyOTPForMPIN, { source: 'login', mobile: `0${mobile}` }, ['reset-code-resend-btn']],
  [VerificationScreen, { source: 'login', mobile_number: mobile }, ['mpin-forgot-btn', 'forgot-password-confirm-btn']],
] as const)('an owner reads why the service sends no code (%p)', async (Screen, params, buttons) => {
  sessionOperations.signOut();
  fakeBackEnd(() => ({ status: 429, body: { message: 'Wait an hour' } }));
  await open(Screen, params);
  for (const button of buttons) fireEvent.press(screen.getByTestId(button));
  await act(whenNoRequestRuns);
  expect(jest.mocked(showToast).mock.lastCall?.[0]).toMatch('Wait an hour');
});
