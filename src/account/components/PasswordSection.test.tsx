import { fireEvent, render, screen } from '@testing-library/react-native';
import { accountDetailsTexts as texts } from '@/account/accountDetailsTexts';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { PasswordSection } from './PasswordSection';

jest.mock('@/core/navigation', () => ({ ...jest.requireActual('@/core/navigation'), navigate: jest.fn() }));
jest.mock('@/core/screenFocus', () => ({ ...jest.requireActual('@/core/screenFocus'), useScreenReturn: jest.fn() }));

test.each([
  ['FOR_NOMINATION', texts.CREATE_4DIGIT_PASSWORD, 'MyAccountCreatePassword'],
  ['ACTIVE', texts.CHANGE_4DIGIT_PASSWORD, 'MPINStack'],
  ['RESET_REQUEST_PENDING', texts.WE_WILL_CALL, undefined],
])('a password that is %s', async (status, text, route) => {
  jest.mocked(navigate).mockClear();
  keyValueStore.set(envConfig.ACCCESS_TOKEN, 'token');
  fakeBackEnd(() => ({ body: { data: { response: { status, showMpinSetup: true } } } }));
  await render(<PasswordSection />);
  await fireEvent.press(await screen.findByText(text));
  expect(jest.mocked(navigate).mock.calls[0]?.[0]).toBe(route);
});
