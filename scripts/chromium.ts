import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from '@playwright/test';

/**
 * The places where a machine can have Chromium. The headless shell comes first, because tests take a tenth less time
 * with it.
 */
const places = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'].map(
  (name) => `/usr/bin/${name}`,
);

/**
 * The path of the machine's Chromium. Undefined if there is none. Then Playwright uses the browser that it has
 * downloaded.
 */
export const chromiumPath = () => process.env.CHROMIUM ?? places.find(existsSync);

/**
 * The first two features are the menus under the address bar of a full Chromium. They are web pages, and loading them
 * would take a fifth of a test's time. Playwright turns off the other features, but Chromium only reads the last list.
 */
const featuresOff = [
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
  'ThirdPartyStoragePartitioning',
];

export const chromiumArguments = () => [
  `--disable-features=${featuresOff}`,
  // Without this, the headless shell rounds the width of each letter, so lines break at other words than on a phone.
  '--font-render-hinting=none',
  // Root can start Chromium only if Chromium's own sandbox is off.
  ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
];

const run = (command: string, ...args: string[]) =>
  spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } }).status ===
  0;

const install = () => {
  process.stdout.write('Installing Chromium. This takes a minute or two …\n');
  const isDebian = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (isDebian && run('apt-get', 'update', '-qq') && run('apt-get', 'install', '-y', '-qq', 'chromium-headless-shell'))
    return true;
  return run('npx', 'playwright', 'install', 'chromium');
};

/**
 * Installs a browser if there is none. On Debian, root gets it from the system's packages. In all other cases, it comes
 * from Playwright.
 */
export const ensureChromium = () => {
  const path = chromiumPath();
  if (path ? existsSync(path) : existsSync(chromium.executablePath()) || install()) return;
  console.error(
    path
      ? `There is no browser at ${path}, where CHROMIUM points.`
      : 'Chromium is missing and could not be installed. Install it, or name a browser of its kind by CHROMIUM.',
  );
  process.exit(1);
};
