import { saveTokens } from '@/core/session/tokens';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { getWeeklyReward } from './weeklyReward';

test('a week without a reward is not a failure', async () => {
  saveTokens({ accessToken: 'access' });
  const requests = fakeBackEnd(() => ({ body: { data: { response: null } } }));
  expect(await getWeeklyReward()).toEqual({});
  expect(requests.map(({ name }) => name)).toEqual(['getReward', 'claimReward']);
});
