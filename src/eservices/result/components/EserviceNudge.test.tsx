import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { connectSlices } from '@/core/state/connectSlices';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { EserviceNudge } from './EserviceNudge';

jest.mock('@/messages/components/nudge/NextActionNudge', () => ({ NextActionNudge: () => null }));

test.each([
  ['a link', 'REDIRECT', true],
  ['a question, because there may be none left', 'DRIP_QUESTION', false],
])('whether the next step after a payment replaces the buttons: %s', async (_, next_action_nudge_type, isReplaced) => {
  const onNextAction = jest.fn();
  const nextActionNudge = { id: '9', other_variables: { next_action_nudge_type } };
  await render(
    <Provider store={connectSlices(missionsSlice, screensHistorySlice)}>
      <EserviceNudge
        header=""
        status="SUCCESSFUL"
        onNextAction={onNextAction}
        nextActionNudgeDetails={{ nextActionNudgeLocation: 'after', nextActionNudge, screen: '' }}
      />
    </Provider>,
  );
  expect(onNextAction).toHaveBeenLastCalledWith(isReplaced);
});
