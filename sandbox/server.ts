import { serve } from '@hono/node-server';
import { createApp } from './app';
import { passUpgrades } from './bundler';
import { usualCode } from './world/account/codes';
import { seedStores } from './world/stores';

const port = Number(process.env.PORT ?? 4100);
/** Whoever reaches the sandbox can steer it, so it answers this machine alone until it is told otherwise. */
const hostname = process.env.STORELINE_HOST ?? '127.0.0.1';
/** To the script that has started the sandbox, else to the terminal. */
const tell = (message: object) => (process.send ? process.send(message) : console.error(message));

const server = serve({ fetch: createApp().fetch, port, hostname }, (address) => {
  const [{ name, mobile, mpin } = {}] = seedStores();
  const owner = { name, mobile, mpin, code: usualCode };
  tell({ url: `http://localhost:${address.port}`, isOpen: !/^(127\.|localhost$|::1$)/.test(hostname), owner });
});
// A browser that loses a connection which it has used before sends its request again by itself, a payment too.
Object.assign(server, { maxRequestsPerSocket: 1 });
server.on('error', (error: NodeJS.ErrnoException) => tell({ error: error.code ?? error.message }));
passUpgrades(server);
process.on('disconnect', () => process.exit());
