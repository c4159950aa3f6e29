import { paymentModeCodes } from '@/contract/eServices';
import type { Call } from '../../service';
import { paySale } from '../../world/eservices/servicePayments';
import { missionPlansOf, type Prize } from '../../world/missions/plans';
import { ordersOf } from '../../world/orders/orders';
import { loyaltyOf } from '../../world/rewards/loyalty';
import type { Store } from '../../world/store';
import { World } from '../../world/world';
import profile from '../account/profile';
import marketing from '../catalog/marketing';
import missions from './missions';
import prizeWheel from './prizeWheel';

const open = () => {
  const world = new World('missions');
  const store = world.stores.find(({ username }) => username === 'rosa.sarisari') as Store;
  const call = { world, store, origin: '' } as Call;
  const missionIn = (slug: string) =>
    missions.graphql.get_missions({}, call).collection.find((one) => one.mission.slug === slug);
  const deals = () =>
    (marketing.graphql.get_suggestion_block({ components_to_include: ['promotions'] }, call).promotions as object[])
      .length;
  const coins = () => profile.graphql.get_wallets({}, call).points;
  return { world, store, call, missionIn, deals, coins };
};

const sellLoad = (world: World, store: Store) =>
  paySale(
    world,
    store,
    {
      reference: world.newId(),
      subcategory: 'TELCO',
      payee: '',
      provider: 'Huni',
      product: '',
      account: '',
      amount: 10,
      rebate: 0,
    },
    { payment_mode: paymentModeCodes.TOKARA },
  );

test('the fifth load completes its mission, which gives one voucher and counts for the next tier', () => {
  const { world, store, missionIn, deals, coins } = open();
  expect(missionIn('load-5')).toMatchObject({ earned_points: 4, status: 'IN_PROGRESS' });
  const [before, { earnedPoints }] = [deals(), loyaltyOf(world, store)];
  sellLoad(world, store);
  sellLoad(world, store);
  coins();
  expect(missionIn('load-5')).toMatchObject({ earned_points: 5, status: 'COMPLETED' });
  expect(deals()).toBe(before + 1);
  expect(loyaltyOf(world, store).earnedPoints).toBe(earnedPoints + 1);
});

test('a wheel that needs an order waits for one, and then gives only one prize', () => {
  const { world, store, call, missionIn, coins } = open();
  const plan = missionPlansOf(world).find(({ slug }) => slug === 'spin-order');
  const ask = () => prizeWheel.graphql.turn_mission({ progress_id: String(plan?.id) }, call);
  expect(ask).toThrow(/order/);
  const [order] = ordersOf(world, store);
  if (order) order.placedAt = world.now();
  if (plan) plan.prizes = plan.prizes?.filter(({ amount }: Prize) => amount === 20);
  const before = coins();
  const won = ask();
  expect(ask()).toEqual(won);
  expect(coins()).toBe(before + 20);
  const wheel = missionIn('spin-order');
  expect(wheel?.status).toBe('COMPLETED');
  expect(wheel?.mission.reward_options?.map(({ id }) => id)).toContain(won.id);
});
