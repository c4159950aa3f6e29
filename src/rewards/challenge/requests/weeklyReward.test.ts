import { saveTokens } from '@/core/session/tokens';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { getWeeklyReward } from './weeklyReward';

const noReward = { id: null, name: '', image: null, description: null, amount: 0 };
const told = (response: unknown) => ({ data: { response } });

test.each([
  ['nothing', told(null)],
  ['a refusal', { errors: [{ message: 'No reward' }] }],
  ['an empty reward', told(noReward)],
  ['an empty reward with a text as its amount', told({ ...noReward, amount: '0' })],
])('if the service has %s for a week, the reward is claimed, and getting none is not a failure', async (_, answer) => {
  saveTokens({ accessToken: 'access' });
  const requests = fakeBackEnd(({ name }) => ({ body: name === 'getReward' ? answer : told(null) }));
  expect(await getWeeklyReward()).toEqual({});
  expect(requests.filter(({ name }) => name === 'claimReward')).toHaveLength(1);
});
