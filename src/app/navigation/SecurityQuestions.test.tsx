import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { useSecurityQuestions } from '@/auth/requests/useSecurityQuestions';
import { navigationRef } from '@/core/navigation';
import { gateNow, sessionOperations } from '@/core/session';
import { showToast } from '@/platform/messages/toast';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { FeatureStack } from './Destination';
import { RootNavigationContainer } from './RootNavigationContainer';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

const list = [
  { id: 1, question: 'First?', is_required: true },
  { id: 2, question: 'Second?' },
];

const open = () => {
  sessionOperations.signIn('token');
  sessionOperations.setMPINVerified(true);
  sessionOperations.setIsTovraAccountQRLoginSQ(true);
  render(
    <Provider store={store}>
      <RootNavigationContainer container={navigationRef}>
        <FeatureStack plan={{ routes: { SecurityQuestions: 'SecurityQuestions' } }} />
      </RootNavigationContainer>
    </Provider>,
  );
};

test('an owner whom an agent has signed in gets to the shop after saving the security questions', async () => {
  const answers: Record<string, object | undefined> = {};
  const requests = fakeBackEnd(({ name }) => answers[name] && { body: answers[name] });
  open();

  const again = await screen.findByTestId('load-again-btn');
  answers['store/security-questions'] = { data: { questions: { list } } };
  fireEvent.press(again);
  const firstAnswer = await screen.findByTestId('security-questions-0');

  const save = async (answer: string, outcome: () => void) => {
    jest.mocked(showToast).mockClear();
    fireEvent.changeText(firstAnswer, answer);
    await act(async () => fireEvent.press(screen.getByTestId('security-questions-continue-btn')));
    await waitFor(outcome);
  };
  const isRefused = () => expect([gateNow(), jest.mocked(showToast).mock.calls.length]).toEqual(['questions', 1]);

  await save('   ', isRefused);
  expect(requests.map(({ name }) => name)).not.toContain('store/save-security-answers');
  answers['store/save-security-answers'] = { success: false, message: 'Too short' };
  await save('b', isRefused);
  expect(jest.mocked(showToast).mock.calls[0]?.[0]).toBe('Too short');
  answers['store/save-security-answers'] = { success: true };
  await save('bantay', () => expect(gateNow()).toBe('open'));
});

test('an owner who has no questions to answer gets to the shop, but can not change a number', async () => {
  const none = { data: { questions: { list: [] } } };
  let body: object = { success: false, ...none };
  fakeBackEnd(() => ({ body }));
  open();
  for (const next of [{ data: { questions: { remaining_attempt: 3 } } }, none]) {
    const again = await screen.findByTestId('load-again-btn');
    expect(gateNow()).toBe('questions');
    body = next;
    fireEvent.press(again);
  }
  await waitFor(() => expect(gateNow()).toBe('open'));
  const { result } = renderHook(() => useSecurityQuestions('09171234567'));
  await waitFor(() => expect(result.current.status).toBe('failed'));
});
