// npm run steady: opens each screen with slow answers and slow code, and lists the buttons that move in the meantime.
import { spawnSync } from 'node:child_process';
import { build, install, say } from './steps.mjs';

install();
await build();
say('Opening the screens …');
const { status } = spawnSync(
  process.execPath,
  ['--import', 'tsx', 'scripts/steady/measure.ts', ...process.argv.slice(2)],
  {
    stdio: 'inherit',
  },
);
process.exit(status ?? 1);
