// npm run bench: what the app costs on a slow phone, beside an empty app of the same libraries.
import { spawnSync } from 'node:child_process';
import { resolve } from 'node:path';
import { build, expo, home, install, stop } from './steps.mjs';

install();
build();
const floor = resolve(home, 'dist/floor');
if (!expo(['export', '--platform', 'web', '--output-dir', floor], { cwd: 'scripts/bench/floor', stdio: 'ignore' })) {
  stop('The empty app that is the measure could not be built.');
}
const { status } = spawnSync(process.execPath, ['--import', 'tsx', 'scripts/bench/measure.ts'], {
  stdio: 'inherit',
  env: { ...process.env, STORELINE_FLOOR: floor },
});
process.exit(status ?? 1);
