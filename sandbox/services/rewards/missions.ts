import { RebateType } from '@/contract/promotions';
import { type Call, type Service, signedInOnly } from '../../service';
import { inLanguage } from '../../settings';
import type { Prize } from '../../world/missions/plans';
import { missionsOf, timesOf } from '../../world/missions/progress';

const schema = `
  type Missions { collection: [StoreMission] }
  type StoreMission {
    id: String priority: Int earned_points: Float target_points: Float status: String due_date: String
    created_at: String start_date: String mission: Mission
  }
  type Mission {
    name: String slug: String details: String description: String image: String redirect: String for_tier_up: Boolean
    metric: String "JSON text" meta: String classification: String user_limit: Int is_fully_claimed: Boolean
    reward: Reward reward_options: [RewardOption]
  }
  type Reward {
    name: String description: String image: String value: String type: String "JSON text" meta: String
    button_label: String
  }
  type RewardOption { id: String name: String image: String "JSON text" meta: String }
  extend type Query { get_missions: Missions }
`;

const utc = (moment: number) => new Date(moment).toISOString();

export default {
  schema,
  graphql: signedInOnly({
    get_missions: (_: object, { world, store, origin }: Call) => {
      const say = (words: Prize['name']) => inLanguage(world, words);
      const pictureOf = ({ picture }: Prize) => `${origin}/pictures/prizes/${picture}.svg`;
      const rewardOf = (prize: Prize) => ({
        name: say(prize.name),
        description: say(prize.text),
        image: pictureOf(prize),
        value: prize.amount ? `₱${prize.amount}` : say(prize.name),
        type: prize.type,
        meta: JSON.stringify(
          prize.type === 'REBATE' ? { rebate_type: RebateType.ABSOLUTE, rebate_amount: prize.amount } : {},
        ),
        button_label: '',
      });
      return {
        collection: missionsOf(world, store).map(({ plan, points, isCompleted }, index) => {
          const { begins, ends } = timesOf(world, plan);
          const { wheel, isOnChecklist } = plan;
          return {
            id: plan.id,
            priority: index + 1,
            earned_points: points,
            target_points: plan.target,
            status: isCompleted ? 'COMPLETED' : 'IN_PROGRESS',
            start_date: utc(begins),
            created_at: utc(begins),
            due_date: utc(ends),
            mission: {
              name: say(plan.name),
              slug: plan.slug,
              description: say(plan.text),
              details: say(plan.text),
              image: '',
              redirect: plan.link ?? '',
              for_tier_up: plan.isForTier ?? false,
              metric: plan.metric,
              meta: JSON.stringify({
                is_checklist_mission: isOnChecklist ?? false,
                ...(wheel && { spin_popup_trigger: wheel.trigger, spin_popup_header: say(wheel.header) }),
              }),
              classification: plan.metric.match(/^(TELCO|BILLS|WALLETS)_/) ? 'e_services' : 'ordering',
              user_limit: 1,
              is_fully_claimed: plan.isClaimed ?? false,
              reward: rewardOf(plan.reward),
              reward_options: plan.prizes?.map((prize, place) => ({
                id: `${plan.id}-${place}`,
                name: say(prize.name),
                image: pictureOf(prize),
                meta: '{}',
              })),
            },
          };
        }),
      };
    },
  }),
} satisfies Service;
