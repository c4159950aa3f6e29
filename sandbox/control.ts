import { type Context, Hono } from 'hono';
import { requestLog } from './requestLog';
import { readRecord } from './rest';
import { settingsOf } from './settings';
import { endTrouble, orderTrouble, type Trouble } from './trouble';
import { bigProfile } from './world/bigProfile';
import { sentCodes } from './world/codes';
import type { Store } from './world/stores';
import { issueTokens } from './world/tokens';
import type { World } from './world/world';
import { resetWorld, worldCookie, worldIdOf, worldNamed } from './worlds';

interface WorldStart extends Partial<Pick<World, 'settings' | 'freshCodes' | 'flags' | 'minimumBuild' | 'device'>> {
  name?: string;
}

const idOf = (request: Request) => worldIdOf(request) ?? 'default';
const worldOf = (request: Request) => worldNamed(idOf(request));

const withStore = (c: Context, answer: (store: Store) => object) => {
  const store = worldOf(c.req.raw).stores.find(({ username }) => username === c.req.param('username'));
  return store ? c.json(answer(store)) : c.notFound();
};

/** How flows and people steer their world. Each path works on the world of its caller. */
export const control = new Hono()
  /** Starts over. A name opens the world of that name for this browser. */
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
    world.clockAhead += (await readRecord<{ forward: number }>(c.req)).forward;
    return c.json({ now: world.now() });
  })
  .get('/stores/:username', (c) => withStore(c, (store) => store))
  .patch('/stores/:username', async (c) => {
    const fields = await readRecord<Partial<Store>>(c.req);
    return withStore(c, (store) => Object.assign(store, fields));
  })
  /** What a sign-in gives, without one. */
  .post('/stores/:username/session', (c) =>
    withStore(c, (store) => ({ ...issueTokens(worldOf(c.req.raw), store), profile: bigProfile(store) })),
  )
  .post('/trouble', async (c) => {
    orderTrouble(worldOf(c.req.raw), await readRecord<Trouble>(c.req));
    return c.json({});
  })
  .delete('/trouble', (c) => {
    endTrouble(worldOf(c.req.raw));
    return c.json({});
  });
