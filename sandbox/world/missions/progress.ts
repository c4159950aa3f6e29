import { ACTIVITY_CATEGORY_CAMELCASE_NAMES as kinds } from '@/contract/activities';
import { coinGroups } from '@/contract/coins';
import { telcoStatusCodes } from '@/contract/eServiceCodes';
import { ORDER_STATUSES } from '@/contract/orders';
import { sum } from '../money';
import { activitiesOf } from '../orders/activities';
import { ordersOf } from '../orders/orders';
import { giveDeal } from '../rewards/ownDeals';
import type { Store } from '../store';
import { day, localTime, startOfDay } from '../time';
import { addCoins } from '../wallet/coins';
import { perStore, type World } from '../world';
import { type MissionPlan, missionPlansOf, ORDER_VALUE, type Prize } from './plans';

export const timesOf = (world: World, { from, until }: MissionPlan) => {
  const morning = startOfDay(world.startedAt);
  return { begins: morning + from * day, ends: morning + until * day - 1000 };
};

export const ordersBetween = (world: World, store: Store, begins: number, ends: number) =>
  ordersOf(world, store)
    .filter(({ placedAt }) => placedAt >= begins && placedAt <= ends)
    .map(({ parcels }) => parcels.filter(({ status }) => status !== ORDER_STATUSES.CANCELLED))
    .filter((parcels) => parcels.length > 0);

/**
 * The store's progress in the mission at that moment. The metric says what counts. For example, "TELCO_COUNT" counts
 * the sales of load, and "TELCO_GMV" counts the pesos that the store has paid for this load.
 */
const pointsOf = (world: World, store: Store, plan: MissionPlan, moment = world.now()) => {
  const times = timesOf(world, plan);
  const [begins, ends] = [times.begins, Math.min(times.ends, moment)];
  const orders = ordersBetween(world, store, begins, ends);
  if (plan.metric === ORDER_VALUE) return sum(orders.flat().map(({ total }) => Number(total)));
  if (plan.metric === 'OA_ORDER_COUNT') return orders.length;
  const [service, unit] = plan.metric.split('_');
  const sales = activitiesOf(world, store).filter(
    ({ category, subcategory, app_status, txn_date_time_ph: at = '' }) =>
      category === kinds.myDUridu &&
      subcategory === service &&
      app_status === telcoStatusCodes.STATUS_SUCCESSFUL &&
      at >= localTime(begins) &&
      at <= localTime(ends),
  );
  return unit === 'COUNT' ? sales.length : sum(sales.map(({ txn_amount }) => Number(txn_amount)));
};

/** Gives a store its prize. If the prize is a voucher, returns it, because the app also shows the voucher. */
export const award = (world: World, store: Store, { type, amount = 0, name, text }: Prize) => {
  if (type === 'REBATE') {
    addCoins(world, store, { amount, group: coinGroups.ordering, title: 'Korvel Missions', details: name });
  }
  return type === 'FMCG_PROMO'
    ? giveDeal(world, store, { name: [`₱${amount} off`, `₱${amount} off`], text, value: amount, from: 500 })
    : undefined;
};

/**
 * The ids of the missions that a store has completed. Missions that were completed before the world began are in the
 * list from the start, so the store doesn't get their prizes again.
 */
const completedBy = perStore((world, store) => {
  const isCompleted = (plan: MissionPlan) => pointsOf(world, store, plan, world.startedAt) >= plan.target;
  return new Set(
    missionPlansOf(world)
      .filter(isCompleted)
      .map(({ id }) => id),
  );
});

/** Marks a mission as completed. Returns true only the first time. */
export const complete = (world: World, store: Store, { id }: MissionPlan) => {
  const completed = completedBy(world, store);
  const isNew = !completed.has(id);
  completed.add(id);
  return isNew;
};

/**
 * All missions of a store, each with the store's points in it. If the store has just completed a mission, this gives
 * the store the prize.
 */
export const missionsOf = (world: World, store: Store) =>
  missionPlansOf(world)
    .filter(({ wheel }) => !wheel || (world.wheels && (!wheel.tier || wheel.tier === store.tier)))
    .map((plan) => {
      const points = plan.prizes ? 0 : pointsOf(world, store, plan);
      const isOpen = !plan.isClaimed && timesOf(world, plan).begins <= world.now();
      if (isOpen && points >= plan.target && complete(world, store, plan)) award(world, store, plan.reward);
      const isCompleted = completedBy(world, store).has(plan.id);
      return { plan, points: isCompleted ? plan.target : points, isCompleted };
    });

const tierGoal = 5;

/**
 * The store's points for the next loyalty tier. Each completed mission for the tier gives one point, and the current
 * tier gives some points.
 */
export const tierPointsOf = (world: World, store: Store) => {
  const earlier = { BRONZE: 0, SILVER: 3, GOLD: tierGoal }[store.tier];
  const now = missionsOf(world, store).filter(({ plan, isCompleted }) => plan.isForTier && isCompleted).length;
  return { target: tierGoal, earned: Math.min(tierGoal, earlier + now) };
};
