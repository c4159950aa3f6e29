import { createApp } from './app';

let worlds = 0;

/** For tests. Opens a new world and signs a store in. `paid` returns how many coins the store has spent since then. */
export const openStore = async () => {
  const app = createApp();
  const world = `http://localhost/world/store-${++worlds}`;
  const send = async (path: string, body?: object, method = body ? 'POST' : 'GET', headers = {}) => {
    const response = await app.request(`${world}${path}`, { method, headers, body: body && JSON.stringify(body) });
    return { status: response.status, ...(await response.json()) };
  };
  const { access_token } = await send('/sandbox/stores/rosa.sarisari/session', {});
  const authorization = { authorization: `Bearer ${access_token}` };
  const { accountId, coins } = await send('/sandbox/stores/rosa.sarisari');
  return {
    accountId: accountId as string,
    post: (path: string, body: object) => send(path, body, 'POST', authorization),
    get: (path: string) => send(path, undefined, 'GET', authorization),
    paid: async () => Math.round((coins - (await send('/sandbox/stores/rosa.sarisari')).coins) * 100) / 100,
    /** Opens a page, as a web view does. */
    open: async (path: string) => (await app.request(`${world}${path}`)).text(),
    steer: (kind: string, fields: object, method?: string) => send(`/sandbox/${kind}`, fields, method),
  };
};
