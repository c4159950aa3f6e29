// npm run dev: the app with fast refresh, and the sandbox behind it, at one address.
import { spawn } from 'node:child_process';
import { greet, install, startSandbox } from './steps.mjs';

install();
const bundlerPort = process.env.BUNDLER_PORT ?? String(Number(process.env.PORT ?? 4100) + 1);
const bundler = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--port', bundlerPort], {
  stdio: ['ignore', 'inherit', 'inherit'],
  env: { ...process.env, BROWSER: 'none', EXPO_NO_TELEMETRY: '1' },
});
bundler.on('exit', (code) => process.exit(code ?? 0));
process.on('exit', () => bundler.kill());
greet(await startSandbox({ STORELINE_BUNDLER: `http://localhost:${bundlerPort}` }));
