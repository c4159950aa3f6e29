import { SPIN_TRIGGERS } from '@/contract/missions';
import { Refusal } from '../../service';
import type { Store } from '../store';
import { perStore, type World } from '../world';
import type { Prize } from './plans';
import { award, complete, missionsOf, ordersBetween, timesOf } from './progress';

export interface Spin {
  id: string;
  /** The position of the prize on the wheel. */
  option: number;
  prize: Prize;
  reference: string;
  deal?: ReturnType<typeof award>;
}

const spinsOf = perStore(() => new Map<string, Spin>());

/** Spins a wheel. Each wheel can be spun only once, so a second call returns the same prize. */
export const spin = (world: World, store: Store, id: string) => {
  const spins = spinsOf(world, store);
  const known = spins.get(id);
  if (known) return known;
  const { plan } = missionsOf(world, store).find((one) => one.plan.id === id) ?? {};
  const prizes = plan?.prizes ?? [];
  if (!plan || !prizes.length) throw new Refusal(['Wala ang roletang ito.', 'There is no such wheel.']);
  const { begins, ends } = timesOf(world, plan);
  if (plan.isClaimed || world.now() < begins || world.now() > ends) {
    throw new Refusal(['Sarado na ang roletang ito.', 'This wheel is closed.']);
  }
  if (plan.wheel?.trigger === SPIN_TRIGGERS.PLACE_ORDER && !ordersBetween(world, store, begins, ends).length) {
    throw new Refusal(['Umorder muna bago paikutin ito.', 'Place an order before you spin this one.']);
  }
  const option = Math.floor(Math.random() * prizes.length);
  const prize = prizes[option] as Prize;
  const result: Spin = { id, option, prize, reference: world.newId('SPIN'), deal: award(world, store, prize) };
  complete(world, store, plan);
  spins.set(id, result);
  return result;
};
