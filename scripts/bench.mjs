// npm run bench: measures how fast the app is on a slow phone. Compares it with an empty app that uses the same
// libraries.
import { spawnSync } from 'node:child_process';
import { resolve } from 'node:path';
import { build, exportWeb, home, install, say } from './steps.mjs';

install();
await build();
const floor = resolve(home, 'dist/floor');
say('Building the empty app that is the measure …');
await exportWeb(floor, 'scripts/bench/floor');
say('Measuring. This takes ten to fifteen minutes …');
const { status } = spawnSync(process.execPath, ['--import', 'tsx', 'scripts/bench/measure.ts'], {
  stdio: 'inherit',
  env: { ...process.env, STORELINE_FLOOR: floor },
});
process.exit(status ?? 1);
