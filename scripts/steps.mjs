// Steps that the other scripts share. Nothing here needs a package, so it works before the first install.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

export const home = fileURLToPath(new URL('..', import.meta.url));
export const webFolder = resolve(home, process.env.STORELINE_WEB ?? 'dist/web');
process.chdir(home);

export const say = (text) => process.stdout.write(`${text}\n`);

export const stop = (message) => {
  console.error(`\n${message}`);
  process.exit(1);
};

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  stop(`Storeline needs Node 20.19 or newer. This is ${process.versions.node}.`);
}

const readJson = (path) => (existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')) : undefined);

const lacksPackages = () => {
  const installed = readJson('node_modules/.package-lock.json')?.packages;
  const wanted = readJson('package-lock.json').packages;
  return (
    !installed ||
    Object.entries(wanted).some(
      ([path, { version, optional }]) => path && !optional && installed[path]?.version !== version,
    )
  );
};

/** Installs the packages where one is missing or has another version. */
export const install = () => {
  if (!lacksPackages()) return;
  say('Installing packages …');
  const { status, stderr } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    encoding: 'utf8',
    stdio: ['ignore', 'inherit', 'pipe'],
  });
  if (status === 0) return;
  console.error(stderr);
  stop(
    /ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ETIMEDOUT|ENETUNREACH/.test(stderr)
      ? 'The packages could not be downloaded: there is no network, or no way to the package registry.'
      : 'The packages could not be installed. What npm said stands above.',
  );
};

const sources = [
  'src',
  'assets',
  'public',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'scripts/leanStart.js',
  'package-lock.json',
];

const addTo = (hash, path) => {
  const entries = readdirSync(path, { withFileTypes: true }).sort((a, b) => (a.name < b.name ? -1 : 1));
  for (const entry of entries) {
    const child = join(path, entry.name);
    if (entry.isDirectory()) addTo(hash, child);
    else if (!/\.test\.tsx?$/.test(child)) hash.update(child).update(readFileSync(child));
  }
};

/** Changes with everything that the browser build is made of. */
const fingerprint = () => {
  const hash = createHash('sha256');
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  hash.update(JSON.stringify(settings.sort()));
  for (const source of sources) {
    if (/\./.test(source)) hash.update(readFileSync(source));
    else if (existsSync(source)) addTo(hash, source);
  }
  return hash.digest('hex');
};

export const expo = (args, options = {}) =>
  spawnSync(process.execPath, [resolve(home, 'node_modules/expo/bin/cli'), ...args], {
    stdio: 'inherit',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    ...options,
  }).status === 0;

/** Builds the browser app where its sources have changed. */
export const build = () => {
  const mark = join(webFolder, '.sources');
  const now = fingerprint();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === now) return;
  say('Building the browser app …');
  if (!expo(['export', '--platform', 'web', '--output-dir', webFolder])) {
    stop('The browser app could not be built. The reason stands above.');
  }
  writeFileSync(mark, now);
};

/** Starts the sandbox, and gives its address and an owner to sign in with. It ends with this process. */
export const startSandbox = (env = {}) =>
  new Promise((ready) => {
    const port = process.env.PORT ?? '4100';
    const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
      stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
      env: { ...process.env, PORT: port, ...env },
    });
    sandbox.on('message', ({ error, ...started }) => {
      if (error === 'EADDRINUSE') stop(`Port ${port} is taken. Choose another one: PORT=4200 npm start`);
      if (error) stop(`The sandbox could not start: ${error}`);
      ready(started);
    });
    sandbox.on('exit', (code) => process.exit(code ?? 0));
    for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => sandbox.kill(signal));
  });

export const greet = ({ url, owner }) =>
  say(`
  Storeline is open at ${url}

  Sign in as ${owner.name}
    mobile number   ${owner.mobile}
    code            ${owner.code}
    MPIN            ${owner.mpin}

  Ctrl+C ends it.`);
