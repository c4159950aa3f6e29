import type { ChallengeReward } from '@/contract/records/priceChallenge';
import { coinsChanged } from '@/profile/requests/userData';
import { runOperation } from '@/services/requests/runOperation';

export const GET_REWARD = `
  query getReward { response: get_spc_reward { id name image description amount } }
`;

export const CLAIM_REWARD = `
  mutation claimReward { response: claim_spc_reward { id name image description amount } }
`;

/** The coins of a reward may have come with an answer that was lost, so they are read anew with each. */
const ask = async (query: string, location: string) => {
  const { response } = await runOperation<{ response?: ChallengeReward }>({ query, location, mayAnswerNull: true });
  if (response) coinsChanged();
  return response;
};

/** A week may bring no reward: then it is empty. */
export const claimWeeklyReward = async () => (await ask(CLAIM_REWARD, 'CLAIM_REWARD')) ?? {};

/** The reward of a week that was complete before: the one it has brought, or else that which is still to be claimed. */
export const getWeeklyReward = async () => (await ask(GET_REWARD, 'GET_REWARD')) ?? claimWeeklyReward();
