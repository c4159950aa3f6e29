// npm test: checks the style and the types, runs all unit tests and browser tests, and prints the counts in one line.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { install, makeFolder, say } from './steps.mjs';

install();
const results = resolve(process.env.STORELINE_RESULTS ?? 'test-results');
const node = (...args) => spawnSync(process.execPath, args, { stdio: 'inherit' }).status === 0;
const report = (name) => {
  const path = `${results}/${name}.json`;
  return existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')) : undefined;
};
const unitWorkers = process.env.UNIT_WORKERS ? [`--maxWorkers=${process.env.UNIT_WORKERS}`] : [];

const steps = {
  lint: () => node('node_modules/@biomejs/biome/bin/biome', 'check', '--diagnostic-level=error', '.'),
  types: () =>
    ['tsconfig.json', 'tsconfig.web.json', 'docs/tsconfig.json'].every((project) =>
      node('node_modules/typescript/bin/tsc', '--noEmit', '-p', project),
    ),
  'unit tests': () => {
    const passed = node('node_modules/jest/bin/jest.js', '--json', `--outputFile=${results}/unit.json`, ...unitWorkers);
    const { numPassedTests = 0, numFailedTests = 0 } = report('unit') ?? {};
    return { passed, tests: [numPassedTests, numFailedTests] };
  },
  flows: () => {
    const passed = node('node_modules/@playwright/test/cli.js', 'test');
    const { expected = 0, unexpected = 0, flaky = 0 } = report('flows')?.stats ?? {};
    return { passed, tests: [expected + flaky, unexpected], note: flaky && `${flaky} only when run again` };
  },
};

makeFolder(results, 'STORELINE_RESULTS');
const counted = ([passed, failed]) => `${passed} passed, ${failed} failed`;
const outcomes = Object.entries(steps).map(([name, run]) => {
  const start = Date.now();
  say(`\n── ${name}`);
  const result = run();
  const { passed, tests, note } = typeof result === 'object' ? result : { passed: result };
  const outcome = tests ? [counted(tests), note].filter(Boolean).join(', ') : passed ? 'clean' : 'failed';
  return { passed, tests: tests ?? [0, 0], line: `${name} ${outcome} (${Math.round((Date.now() - start) / 1000)} s)` };
});
const passed = outcomes.every((outcome) => outcome.passed);
say(`\n${passed ? 'All good' : 'Something failed'}: ${outcomes.map(({ line }) => line).join(' · ')}`);
say(counted([0, 1].map((kind) => outcomes.reduce((sum, { tests }) => sum + tests[kind], 0))));
process.exit(passed ? 0 : 1);
