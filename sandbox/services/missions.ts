import { telcoStatusCodes } from '@/contract/eServiceCodes';
import type { Call, Service } from '../service';
import { inLanguage, type Words } from '../settings';
import { linkTo } from '../world/catalog/tools/tool';
import { servicePaymentsOf } from '../world/servicePayments';
import { day } from '../world/time';
import type { World } from '../world/world';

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

const mission = (
  world: World,
  slug: string,
  name: Words,
  text: Words,
  metric: string,
  cashback: number,
  redirect = '',
) => ({
  name: inLanguage(world, name),
  slug,
  description: inLanguage(world, text),
  details: inLanguage(world, text),
  image: '',
  redirect,
  for_tier_up: false,
  metric,
  meta: '{}',
  classification: 'ordering',
  user_limit: 1,
  is_fully_claimed: false,
  reward: {
    name: `₱${cashback} cashback`,
    description: inLanguage(world, [`Mapupunta sa Wallet mo ang ₱${cashback}.`, `₱${cashback} goes to your Wallet.`]),
    image: '',
    value: `₱${cashback}`,
    type: 'REBATE',
    meta: JSON.stringify({ rebate_type: 'ABSOLUTE', rebate_amount: cashback }),
    button_label: '',
  },
  reward_options: [],
});

export default {
  schema,
  graphql: {
    get_missions: (_: object, { world, store }: Call) => {
      const time = (days: number) => new Date(world.now() + days * day).toISOString();
      const progress = (id: string, earned_points: number, target_points: number, dueIn: number) => ({
        id,
        priority: Number(id),
        earned_points: store.orderCount ? earned_points : 0,
        target_points,
        status: store.orderCount && earned_points >= target_points ? 'COMPLETED' : 'IN_PROGRESS',
        start_date: time(-10),
        created_at: time(-10),
        due_date: time(dueIn),
      });
      const loadsSold = servicePaymentsOf(world, store).filter(
        ({ subcategory, status }) => subcategory === 'TELCO' && status === telcoStatusCodes.STATUS_SUCCESSFUL,
      ).length;
      return {
        collection: [
          {
            ...progress('1', 6200, 10_000, 20),
            mission: mission(
              world,
              'order-10k',
              ['Umorder ng ₱10,000', 'Order ₱10,000'],
              ['Umorder ng ₱10,000 na stock ngayong buwan.', 'Order ₱10,000 of stock this month.'],
              'GMV',
              100,
            ),
          },
          {
            ...progress('2', Math.min(5, 3 + loadsSold), 5, 5),
            mission: mission(
              world,
              'load-5',
              ['Magbenta ng load nang 5 beses', 'Sell load 5 times'],
              ['Magbenta ng load sa 5 customer.', 'Sell load to 5 customers.'],
              'TELCO_COUNT',
              20,
              linkTo('services-telco'),
            ),
          },
        ],
      };
    },
  },
} satisfies Service;
