import { spawn, spawnSync } from 'node:child_process';
import { ensureChromium } from '../../scripts/chromium';

/** Builds the app if needed, and starts a sandbox on a free port. The tests find its URL in `STORELINE_URL`. */
const startSandbox = async () => {
  ensureChromium();
  if (process.env.STORELINE_URL) return;
  if (spawnSync(process.execPath, ['scripts/build.mjs'], { stdio: 'inherit' }).status !== 0) process.exit(1);
  const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
    stdio: ['ignore', 'ignore', 'inherit', 'ipc'],
    env: { ...process.env, PORT: '0' },
  });
  const { url } = await new Promise<{ url: string }>((resolve, reject) => {
    sandbox.once('message', (message) => resolve(message as { url: string }));
    sandbox.once('exit', () => reject(new Error('The sandbox did not start.')));
  });
  process.env.STORELINE_URL = url;
  return () => void sandbox.kill();
};

export default startSandbox;
