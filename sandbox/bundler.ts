import { connect } from 'node:net';
import type { ServerType } from '@hono/node-server';

/** The URL of the bundler, which builds the app anew after each change. It is set only by `npm run dev`. */
export const bundler = process.env.STORELINE_BUNDLER;

/**
 * The app's page keeps a connection to the sandbox, in order to hear when the code has changed. This passes the
 * connection on to the bundler.
 */
export const passUpgrades = (server: ServerType) => {
  if (!bundler) return;
  const { hostname, port } = new URL(bundler);
  server.on('upgrade', (request, socket, head) => {
    const line = connect(Number(port), hostname, () => {
      const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${value}`);
      line.write(`GET ${request.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
      line.write(head);
      line.pipe(socket).pipe(line);
    });
    line.on('error', () => socket.destroy());
    socket.on('error', () => line.destroy());
  });
};
