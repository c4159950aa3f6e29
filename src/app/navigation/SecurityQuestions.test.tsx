import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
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

test('an owner whom an agent has signed in gets to the shop after saving the security questions', async () => {
  const answers: Record<string, object | undefined> = {};
  const requests = fakeBackEnd(({ name }) => answers[name] && { body: answers[name] });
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
