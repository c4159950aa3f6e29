// npm run steady: opens the screens while answers and code come late, and lists the buttons that move.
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
