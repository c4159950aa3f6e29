import { serve } from '@hono/node-server';
import { createApp } from './app';

const port = Number(process.env.PORT ?? 4100);

createApp().then((app) => {
  const server = serve({ fetch: app.fetch, port, hostname: '0.0.0.0' }, ({ port: chosen }) => {
    process.send?.({ port: chosen });
    console.error(`Storeline: http://localhost:${chosen}`);
  });
  server.on('error', (error) => {
    console.error(error.message);
    process.exit(1);
  });
});
