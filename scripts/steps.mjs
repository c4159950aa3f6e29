// Functions that several scripts use. This file needs no packages, so it also works before the first install.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { accessSync, constants, existsSync, mkdirSync, readdirSync, readFileSync, watch, writeFileSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import zlib from 'node:zlib';

export const home = fileURLToPath(new URL('..', import.meta.url));
const webFolder = resolve(home, process.env.STORELINE_WEB ?? 'dist/web');
const port = Number(process.env.PORT ?? 4100);
process.chdir(home);
/** The process id of npm's shell, if npm has started this script. */
const npmShell = process.env.npm_lifecycle_event && process.ppid;

export const say = (text) => process.stdout.write(`${text}\n`);

export const stop = (message) => {
  console.error(`\n${message}`);
  process.exit(1);
};

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  stop(`Storeline needs Node 20.19 or newer. This is ${process.versions.node}.`);
}
if (!(Number.isInteger(port) && port >= 0 && port < 65536))
  stop(`PORT is to be a number below 65536, not "${process.env.PORT}".`);

/**
 * Makes a folder. If scripts can't write to the folder, this process ends with an error. The error names `setting`, the
 * environment variable that chooses another folder.
 */
export const makeFolder = (folder, setting) => {
  try {
    mkdirSync(folder, { recursive: true });
    accessSync(folder, constants.W_OK);
  } catch ({ code }) {
    stop(`Nothing can be written to ${folder} (${code}). Free it, or choose another folder by ${setting}.`);
  }
};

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

/** Installs the packages if one is missing or has another version. */
export const install = () => {
  if (!lacksPackages()) return;
  say('Installing packages. This takes a minute or two …');
  // If a download fails, try it again after a second. By default, npm waits longer, so it would need more than a minute
  // to report that there is no network.
  const { status, stderr } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--fetch-retry-mintimeout=1000'], {
    encoding: 'utf8',
    stdio: ['ignore', 'inherit', 'pipe'],
  });
  if (status === 0) return;
  if (/ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ETIMEDOUT|ENETUNREACH/.test(stderr)) {
    stop('The packages could not be downloaded: there is no network, or no way to the package registry.');
  }
  console.error(stderr);
  stop('The packages could not be installed. What npm said stands above.');
};

/** The files and folders that decide what the browser build contains. */
const sources = [
  'src',
  'assets',
  'public',
  'app.json',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'scripts/leanStart.js',
  'scripts/leftOut.js',
  'scripts/steps.mjs',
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

/** Returns a hash of all files and settings that the browser build depends on. */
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

const pack = promisify(zlib.brotliCompress);
/** Compress at level 10, because level 11 takes four times as long and makes the files only 2% smaller. */
const level = { params: { [zlib.constants.BROTLI_PARAM_QUALITY]: 10 } };

/**
 * Saves a compressed copy of each script. It is a sixth smaller than a copy that a server could make quickly for each
 * request.
 */
const packScripts = (folder) => {
  const scripts = readdirSync(folder, { recursive: true }).filter((name) => name.endsWith('.js'));
  return Promise.all(
    scripts.map(async (name) => {
      const path = join(folder, name);
      await writeFile(`${path}.br`, await pack(await readFile(path), level));
    }),
  );
};

/** Builds an app for the browser. The bundler's output is shown only if the build fails. */
export const exportWeb = async (folder, cwd = home) => {
  const cli = resolve(home, 'node_modules/expo/bin/cli');
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [cli, 'export', '--platform', 'web', '--output-dir', folder],
    {
      cwd,
      encoding: 'utf8',
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    },
  );
  if (status === 0) return packScripts(folder);
  console.error(stdout, stderr);
  stop(
    /ENOSPC/.test(stderr)
      ? `The disk is full: the browser app found no room in ${folder}.`
      : 'The browser app could not be built. The reason stands above.',
  );
};

/** Builds the browser app if its sources have changed. */
export const build = async () => {
  const mark = join(webFolder, '.sources');
  const now = fingerprint();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === now) return;
  makeFolder(webFolder, 'STORELINE_WEB');
  say('Building the browser app. The first time, this takes up to a minute …');
  await exportWeb(webFolder);
  const page = join(webFolder, 'index.html');
  // With a high priority, browsers load the app before the font of the splash screen.
  writeFileSync(page, readFileSync(page, 'utf8').replaceAll('<script src=', '<script fetchpriority="high" src='));
  writeFileSync(mark, now);
};

/**
 * Starts the sandbox. Returns its URL, and an owner for the first sign-in. The sandbox ends together with this process.
 * When a file in one of the `watched` folders changes, the sandbox starts again.
 */
export const startSandbox = (env = {}, watched = []) =>
  new Promise((ready) => {
    let sandbox;
    const run = () => {
      sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
        stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
        env: { ...process.env, PORT: String(port), ...env },
      });
      sandbox.on('message', ({ error, ...started }) => {
        if (error === 'EADDRINUSE')
          stop(`Port ${port} is taken. Choose another one by PORT, as in: PORT=4200 npm start`);
        if (error) stop(`The sandbox could not start: ${error}`);
        ready(started);
      });
      sandbox.on('exit', (code, signal) => {
        if (signal === 'SIGHUP') run();
        else if (code && watched.length) say('The sandbox waits for a change that mends this.');
        else process.exit(code ?? 0);
      });
    };
    run();

    let lastChange;
    const restart = () => (sandbox.exitCode === null ? sandbox.kill('SIGHUP') : run());
    for (const folder of watched) {
      watch(folder, { recursive: true }, () => {
        clearTimeout(lastChange);
        lastChange = setTimeout(restart, 100);
      });
    }
    for (const signal of ['SIGINT', 'SIGTERM']) {
      process.on(signal, () => (sandbox.exitCode === null ? sandbox.kill(signal) : process.exit()));
    }
    // If only npm gets a signal to end, this process doesn't notice. So it looks twice a second whether npm's shell is
    // still there.
    if (npmShell) setInterval(() => process.ppid !== npmShell && process.kill(process.pid), 500).unref();
  });

export const greet = ({ url, isOpen, owner }) =>
  say(`
  Storeline is open at ${url}${isOpen ? `\n  and to your network: whoever is in it can use and steer this sandbox.` : ''}

  Sign in as ${owner.name}
    mobile number   ${owner.mobile}
    code            ${owner.code}
    MPIN            ${owner.mpin}
    card            ${owner.card}

  Ctrl+C ends it.`);
