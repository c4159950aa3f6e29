import { restPaths } from '@/contract/paths/restPaths';
import type { ClaimedReward } from '@/contract/records/club';
import { Refusal, type RestCall, type Service } from '../../service';
import { inLanguage } from '../../settings';
import { hour } from '../../world/time';
import { perStore } from '../../world/world';

const { TRANSACTIONS, TRANSACTIONS_GET_ACTIVE } = restPaths.MY_REWARDS;

/** A store can claim only the active reward. It can claim the reward again after the last claim has expired. */
const rewards = [
  { id: '901', isActive: false, words: ['Isang oras na WiFi', 'An hour of WiFi'] },
  { id: '902', isActive: true, words: ['3 oras na libreng WiFi', '3 hours of free WiFi'] },
] as const;

const claimsOf = perStore(() => new Map<string, { at: number; claim: ClaimedReward }>());
const lasts = 12 * hour;

/** The store's claim of this reward, or null if it has none that is still valid. */
const activeClaim = ({ world, store }: RestCall, sku: unknown) => {
  const known = claimsOf(world, store).get(String(sku));
  return known && world.now() - known.at < lasts ? known.claim : null;
};

const ownStore = ({ store }: RestCall, id: unknown) => {
  if (String(id) !== store.storeId)
    throw new Refusal(['Hindi mo ito tindahan.', 'This isn’t your store.'], { status: 403 });
};

const claim = (call: RestCall) => {
  const { world, store, body } = call;
  ownStore(call, body.store_id);
  const reward = rewards.find(({ id, isActive }) => isActive && id === String(body.sku));
  if (!reward) throw new Refusal(['Wala na ang reward na ito.', 'This reward is gone.']);
  const known = activeClaim(call, reward.id);
  if (known) return known;
  const at = world.now();
  const claimed_at = new Date(at).toISOString();
  const made = { claimed_at, coupon: { code: world.newId('WIFI-'), claimed_at } };
  claimsOf(world, store).set(reward.id, { at, claim: made });
  return made;
};

/** The rewards that a store can claim, such as three hours of free WiFi. */
export default {
  rest: {
    REWARDS_BASE_URL: {
      'GET stores/:id/products/store-coupons': (call: RestCall) => {
        ownStore(call, call.path.id);
        const skus = rewards.map(({ id, isActive, words }) => ({
          id,
          isActive,
          description: inLanguage(call.world, words),
        }));
        return { providers: [{ id: '90', name: 'Huni WiFi', skus }] };
      },
      [`GET ${TRANSACTIONS_GET_ACTIVE}`]: (call: RestCall) => {
        ownStore(call, call.query.store_id);
        return activeClaim(call, call.query.sku);
      },
      [`POST ${TRANSACTIONS}`]: claim,
    },
  },
} satisfies Service;
