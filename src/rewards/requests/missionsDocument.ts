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
