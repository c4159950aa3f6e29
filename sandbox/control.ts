import { type Context, Hono } from 'hono';
import { requestLog } from './requestLog';
import { readRecord } from './rest';
import { Refusal } from './service';
import { settingsOf } from './settings';
import { endTrouble, heldBack, orderTrouble, type Trouble } from './trouble';
import { bigProfile } from './world/account/bigProfile';
import { sentCodes } from './world/account/codes';
import { photoAddress } from './world/account/photos';
import { issueTokens } from './world/account/tokens';
import { productBlockOf } from './world/catalog/productBlock';
import { packOf } from './world/catalog/products';
import { promotionOf } from './world/catalog/promotions';
import { toolsOf } from './world/catalog/tools/tools';
import { setCredit } from './world/credit/credit';
import { loadProvidersOf } from './world/eservices/eServices';
import { endServicePayment } from './world/eservices/servicePayments';
import { sendMessage } from './world/inbox';
import { missionPlansOf } from './world/missions/plans';
import { changePrice } from './world/newPrices';
import { cartOf } from './world/orders/carts';
import { ordersOf } from './world/orders/orders';
import { changeParcel, settleParcels } from './world/orders/parcels';
import type { Store } from './world/store';
import { setCoins } from './world/wallet/coins';
import { endTopUp, findTopUp, type TopUp, topUpsOf } from './world/wallet/topUps';
import type { World } from './world/world';
import { resetWorld, worldCookie, worldIdOf, worldNamed } from './worlds';

interface WorldStart
  extends Partial<
    Pick<
      World,
      'settings' | 'freshCodes' | 'flags' | 'minimumBuild' | 'releasedVersion' | 'device' | 'wheels' | 'untidy'
    >
  > {
  name?: string;
}

type Fields = Record<string, unknown>;

const overwrite = (record: object | undefined, fields: Fields) => record && Object.assign(record, fields);

/**
 * Coins and credit can't be overwritten, because each balance is the sum of its entries. So `setCoins` and `setCredit`
 * change the entries.
 */
const changeStore = (world: World, username: string, { coins, credit, ...fields }: Partial<Store>) => {
  const store = world.stores.find((one) => one.username === username);
  if (!store) return undefined;
  if (coins !== undefined) setCoins(world, store, coins);
  if (credit !== undefined) setCredit(world, store, credit);
  return overwrite(store, fields);
};

const changeTopUp = (world: World, id: string, { status, ...fields }: Partial<TopUp>) => {
  const { store, topUp } = findTopUp(world, id) ?? {};
  if (!store || !topUp) return undefined;
  overwrite(topUp, fields);
  return status ? endTopUp(world, store, topUp, status) : topUp;
};

const idOf = (request: Request) => worldIdOf(request) ?? 'default';
const worldOf = (request: Request) => worldNamed(idOf(request));

/** For each kind of record: the function that changes a record by its id. */
const kinds: Record<string, (world: World, id: string, fields: Fields) => object | undefined> = {
  products: (world, id, fields) => overwrite(packOf(world, id), fields),
  promotions: (world, id, fields) => overwrite(promotionOf(world, id), fields),
  tools: (world, id, fields) =>
    overwrite(
      toolsOf(world).find((tool) => tool.id === id),
      fields,
    ),
  missions: (world, id, fields) =>
    overwrite(
      missionPlansOf(world).find((plan) => plan.id === id),
      fields,
    ),
  blocks: (world, _, fields) => overwrite(productBlockOf(world), fields),
  parcels: changeParcel,
  topUps: changeTopUp,
  providers: (world, key, fields) =>
    overwrite(
      loadProvidersOf(world).find((provider) => provider.key === key),
      fields,
    ),
  servicePayments: endServicePayment,
  prices: changePrice,
  stores: changeStore,
};

const withStore = (c: Context, answer: (store: Store, world: World) => object) => {
  const world = worldOf(c.req.raw);
  const store = world.stores.find(({ username }) => username === c.req.param('username'));
  return store ? c.json(answer(store, world)) : c.notFound();
};

/** Tests and people change the sandbox by these paths. Each path changes only the world of its caller. */
export const control = new Hono()
  /** Starts a new world. If the request has a name, this browser uses the world with that name from now on. */
  .post('/reset', async (c) => {
    const { name, ...start } = await readRecord<WorldStart>(c.req);
    const world = Object.assign(resetWorld(name ?? idOf(c.req.raw)), start);
    c.header('set-cookie', `${worldCookie}=${world.id}; Path=/; SameSite=Lax`);
    return c.json({ world: world.id });
  })
  .patch('/world', async (c) => {
    Object.assign(worldOf(c.req.raw), await readRecord<WorldStart>(c.req));
    return c.json({});
  })
  .get('/settings', (c) => c.json(settingsOf(worldOf(c.req.raw), new URL(c.req.url).origin)))
  .get('/requests', (c) => {
    const name = c.req.query('operation');
    const requests = requestLog(worldOf(c.req.raw)).filter(({ names }) => !name || names.includes(name));
    return c.json({ count: requests.length, requests });
  })
  .get('/codes', (c) => {
    const { mobile, channel } = c.req.query();
    const codes = sentCodes(worldOf(c.req.raw));
    return c.json(
      codes.filter((code) => (!mobile || code.mobile === mobile) && (!channel || code.channel === channel)),
    );
  })
  .post('/clock', async (c) => {
    const world = worldOf(c.req.raw);
    const { forward } = await readRecord<{ forward: number }>(c.req);
    if (!Number.isFinite(forward)) throw new Refusal('The clock moves by milliseconds.');
    world.clockAhead += forward;
    return c.json({ now: world.now() });
  })
  .get('/stores/:username', (c) => withStore(c, (store) => store))
  .get('/stores/:username/orders', (c) =>
    withStore(c, (store, world) => {
      settleParcels(world, store);
      return ordersOf(world, store);
    }),
  )
  .get('/stores/:username/topUps', (c) => withStore(c, (store, world) => topUpsOf(world, store)))
  /** The services' copy of the store's cart. */
  .get('/stores/:username/cart', (c) => withStore(c, (store, world) => cartOf(world, store)))
  .post('/stores/:username/messages', async (c) => {
    const fields = await readRecord<Parameters<typeof sendMessage>[2]>(c.req);
    return withStore(c, (store, world) => sendMessage(world, store, fields));
  })
  /** Gives the tokens and the profile that the owner would get from a sign-in. */
  .post('/stores/:username/session', (c) =>
    withStore(c, (store, world) => ({
      ...issueTokens(world, store),
      profile: bigProfile(store, photoAddress(world, new URL(c.req.url).origin)),
    })),
  )
  .post('/trouble', async (c) => {
    orderTrouble(worldOf(c.req.raw), await readRecord<Trouble>(c.req));
    return c.json({});
  })
  .get('/trouble', (c) => c.json({ heldBack: heldBack(worldOf(c.req.raw)) }))
  .delete('/trouble', (c) => {
    endTrouble(worldOf(c.req.raw));
    return c.json({});
  })
  .patch('/:kind/:id', async (c) => {
    const { kind, id } = c.req.param();
    const changed = kinds[kind]?.(worldOf(c.req.raw), id, await readRecord<Fields>(c.req));
    return changed ? c.json(changed) : c.notFound();
  });
