import { serve } from '@hono/node-server';
import { createApp } from './app';
import { passUpgrades } from './bundler';
import { usualCode } from './world/account/codes';
import { goodCard } from './world/payments/cardPayments';
import { seedStores } from './world/stores';

const port = Number(process.env.PORT ?? 4100);
/** By default only this machine can reach the sandbox, because everybody who reaches it can change its data. */
const hostname = process.env.STORELINE_HOST ?? '127.0.0.1';
/** Sends a message to the script that has started the sandbox. Without such a script, prints it. */
const tell = (message: object) => (process.send ? process.send(message) : console.error(message));

const server = serve({ fetch: createApp().fetch, port, hostname }, (address) => {
  const [{ name, mobile, mpin } = {}] = seedStores();
  const owner = { name, mobile, mpin, code: usualCode, card: goodCard };
  tell({ url: `http://localhost:${address.port}`, isOpen: !/^(127\.|localhost$|::1$)/.test(hostname), owner });
});
// If a browser loses a reused connection, it sends its request again, even a payment. So each connection takes only one
// request.
Object.assign(server, { maxRequestsPerSocket: 1 });
server.on('error', (error: NodeJS.ErrnoException) => tell({ error: error.code ?? error.message }));
passUpgrades(server);
process.on('disconnect', () => process.exit());
