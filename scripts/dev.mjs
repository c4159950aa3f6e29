// npm run dev: starts the app and its sandbox at one URL. The app updates itself when its code changes.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { greet, install, startSandbox } from './steps.mjs';

const freePort = () =>
  new Promise((resolve) => {
    const server = createServer().listen(0, () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });

install();
const bundlerPort = await freePort();
const bundlerUrl = `http://localhost:${bundlerPort}`;
const bundler = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--port', String(bundlerPort)], {
  stdio: ['ignore', 'inherit', 'inherit'],
  env: { ...process.env, BROWSER: 'none', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
});
bundler.on('exit', (code) => process.exit(code ?? 0));
process.on('exit', () => bundler.kill());
const sandbox = await startSandbox({ STORELINE_BUNDLER: bundlerUrl }, ['sandbox', 'src/contract']);
while (!(await fetch(bundlerUrl).catch(() => false))) await setTimeout(200);
greet(sandbox);
