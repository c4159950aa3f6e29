import { dispatch } from '@/core/store';
import { processMissions, type StoreMission } from '@/rewards/rules/processMissions';
import { changeMissions } from '@/rewards/state/missionsSlice';
import { runOperation } from '@/services/requests/runOperation';

export const GET_MISSIONS = `
  query getMissions {
    missions: get_missions {
      collection {
        id priority status
        earnedPoints: earned_points
        targetPoints: target_points
        rawDueDate: due_date
        rawCreatedAt: created_at
        rawStartDate: start_date
        mission {
          name slug details description image redirect metric meta classification
          forTierUp: for_tier_up
          userLimit: user_limit
          isFullyClaimed: is_fully_claimed
          reward {
            rewardName: name
            rewardDescription: description
            rewardImage: image
            value
            rewardType: type
            rewardMeta: meta
            buttonLabel: button_label
          }
          rewardOptions: reward_options { name image id meta }
        }
      }
    }
  }
`;

interface Answer {
  missions?: { collection?: readonly StoreMission[] | null } | null;
}

/** Loads the store's missions. After a failure, which the request reports, those that are known stay. */
export const loadMissions = async (compareMissions = false) => {
  const answer = await runOperation<Answer>({ query: GET_MISSIONS, location: 'GET Missions' }).catch(() => undefined);
  if (answer)
    dispatch(changeMissions({ missions: processMissions(answer.missions?.collection ?? []), compareMissions }));
};

/** Asks anew how far the store has come with its missions, and which of them a payment has just completed. */
export const missionsChanged = () => void loadMissions(true);
