import type { ChallengeReward } from '@/contract/records/priceChallenge';
import { checkIsObjectEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { coinsChanged } from '@/profile/requests/userData';
import { noneIfRefused } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';

export const GET_REWARD = `
  query getReward { response: get_spc_reward { id name image description amount } }
`;

export const CLAIM_REWARD = `
  mutation claimReward { response: claim_spc_reward { id name image description amount } }
`;

/**
 * Asks the service for a reward. If there is one, this also updates the number of coins, because the store may have
 * just received some.
 */
const ask = async (query: string, location: string) => {
  const { response } = await runOperation<{ response?: ChallengeReward }>({ query, location });
  if (response) coinsChanged();
  return response;
};

/** Claims the reward of the week. The result is empty if there is none. */
export const claimWeeklyReward = async () => (await ask(CLAIM_REWARD, 'CLAIM_REWARD')) ?? {};

/** Returns the reward of a completed week, and claims it if the owner hasn't done that yet. */
export const getWeeklyReward = async () => {
  const reward = (await ask(GET_REWARD, 'GET_REWARD').catch(noneIfRefused)) ?? {};
  return checkIsObjectEmpty({ ...reward, amount: toNumber(reward.amount) }) ? claimWeeklyReward() : reward;
};
