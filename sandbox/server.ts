import { serve } from '@hono/node-server';
import { createApp } from './app';
import { passUpgrades } from './bundler';
import { usualCode } from './world/codes';
import { seedStores } from './world/stores';

const port = Number(process.env.PORT ?? 4100);
const tell = (message: object) => (process.send ? process.send(message) : console.error(message));

const start = async () => {
  const { fetch } = await createApp();
  const server = serve({ fetch, port, hostname: '0.0.0.0' }, (address) => {
    const [{ name, mobile, mpin } = {}] = seedStores();
    tell({ url: `http://localhost:${address.port}`, owner: { name, mobile, mpin, code: usualCode } });
  });
  server.on('error', (error: NodeJS.ErrnoException) => tell({ error: error.code ?? error.message }));
  passUpgrades(server);
  process.on('disconnect', () => process.exit());
};

start();
