import { saveTokens } from '@/core/session/tokens';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { getWeeklyReward } from './weeklyReward';

const noReward = { id: null, name: '', image: null, description: null, amount: 0 };

test.each([
  ['nothing', null],
  ['an empty reward', noReward],
  ['an empty reward with a text as its amount', { ...noReward, amount: '0' }],
])(
  'if the service has %s for a week, the reward is claimed, and getting none is not a failure',
  async (_, response) => {
    saveTokens({ accessToken: 'access' });
    const requests = fakeBackEnd(({ name }) => ({
      body: { data: { response: name === 'getReward' ? response : null } },
    }));
    expect(await getWeeklyReward()).toEqual({});
    expect(requests.filter(({ name }) => name === 'claimReward')).toHaveLength(1);
  },
);
