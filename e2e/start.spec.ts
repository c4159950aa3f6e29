import type { Route } from '@playwright/test';
import { storageKeys } from '../src/contract/names/storageKeys';
import { hour, wait } from './support/clocks';
import { openOver } from './support/everyScreen';
import { comeToRest } from './support/lookFirst';
import { enterNumber, enterSentCode } from './support/signIn';
import { signOut } from './support/signOut';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const firstScreen = 'get-started-screen';
const { E_SERVICES_STATUS, FREQUENTLY_USED_BILLERS, IS_BILLS_TERMS_ACCEPTED, STAGED_TELCO_MY_SUKI_CUSTOMER } =
  storageKeys;
/** The names under which the phone stores data about bills, load and other services. */
const ofServices: string[] = [
  E_SERVICES_STATUS,
  FREQUENTLY_USED_BILLERS,
  IS_BILLS_TERMS_ACCEPTED,
  STAGED_TELCO_MY_SUKI_CUSTOMER,
  'wallet_7',
];
const tab = (name: string) => `bottom-nav-bar-${name}`;

test('the app opens on its first screen, whatever the services answer at the start', async ({ page, sandbox }) => {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  for (const kind of [undefined, 'serverError', 'unauthenticated', 'notJson'] as const) {
    for (const query of ['get_device_status', 'get_app_config']) if (kind) await sandbox.trouble(query, kind);
    await page.goto('/');
    await expect(page.getByTestId(firstScreen)).toBeVisible();
  }
  expect(errors).toEqual([]);
});

test('if a script of the start breaks off, the app loads it again by itself, or after one press', async ({ page }) => {
  let broken: string | undefined;
  await page.route('**/*.js', (route) => (route.request().url() === broken ? route.abort() : route.continue()));
  await page.goto('/');
  const scripts = await page.locator('script[defer]').evaluateAll((all) => all.map((one) => Reflect.get(one, 'src')));
  expect(scripts.length).toBeGreaterThan(3);
  for (const script of scripts) {
    broken = script;
    await page.goto('/');
    const tryAgain = page.getByRole('button', { name: 'Subukan ulit' });
    await expect(page.getByText('I-check ang internet mo')).toBeVisible();
    broken = undefined;
    await tryAgain.tap();
    await expect(page.getByTestId(firstScreen)).toBeVisible();

    await page.route(script, (route) => route.abort(), { times: 1 });
    await page.goto('/');
    await expect(page.getByTestId(firstScreen)).toBeVisible();
  }
});

test('a script of the start that arrives damaged is loaded again, and without storage, an owner can still sign in', async ({
  page,
  sandbox,
}) => {
  const damage = (route: Route) => route.fulfill({ contentType: 'text/javascript', body: '__d(function(' });
  const empty = (route: Route) => route.fulfill({ contentType: 'text/javascript', body: '' });
  for (const [script, change] of [
    [/start2-/, damage],
    [/start2-/, empty],
    [/index-/, empty],
  ] as const) {
    await page.route(script, change, { times: 1 });
    await page.goto('/');
    await expect(page.getByTestId(firstScreen)).toBeVisible();
  }
  await page.route(/start2-/, damage);
  await page.goto('/');
  await expect(page.getByText('I-check ang internet mo')).toBeVisible();
  await page.unroute(/start2-/);

  await page.addInitScript(() => {
    const get = () => {
      throw new DOMException('Blocked', 'SecurityError');
    };
    for (const storage of ['localStorage', 'sessionStorage']) Object.defineProperty(window, storage, { get });
  });
  await enterNumber(page);
  await enterSentCode(page, sandbox);
  await expect(page.getByTestId(tab('home'))).toBeVisible();
});

test('a browser that is too old says so, and does not offer to try again', async ({ page, baseURL }) => {
  await page.addInitScript(() => Reflect.deleteProperty(Array.prototype, 'findLast'));
  // The page stops its loading, so `page.goto` would wait for its end in vain.
  await page.goto('about:blank');
  await page.evaluate((address) => location.assign(address), baseURL!);
  await expect(page.getByText('Luma na ang browser mo')).toBeVisible();
  await expect(page.getByRole('button')).toHaveCount(0);
});

test('code that breaks off later is loaded again; without a connection, a screen says so and can be left', async ({
  page,
  sandbox,
}) => {
  const dropped = new Set<string>();
  let isOffline = false;
  await page.route('**/*.js', async (route) => {
    const url = route.request().url();
    const isOfPage = (await page.locator(`script[src="${new URL(url).pathname}"]`).count()) > 0;
    if (isOfPage || (dropped.has(url) && !isOffline)) return route.continue();
    dropped.add(url);
    return route.abort();
  });
  await startSignedIn(page, sandbox);
  await expect(page.getByTestId(/^home-product-/).first()).toBeVisible();

  isOffline = true;
  await openOver(page, 'CashManagerHome');
  await page.getByRole('button', { name: 'Bumalik' }).tap();
  await expect(page.getByTestId(tab('home'))).toBeVisible();
  await openOver(page, 'CashManagerHome');
  await expect(page.getByText('Hindi mabuksan ang page')).toBeVisible();
  isOffline = false;
  await page.getByRole('button', { name: 'Subukan ulit' }).tap();
  await expect(page.getByText('Benta ko')).toBeVisible();
});

test('a build that is too old leads to the store and nowhere else', async ({ page, sandbox }) => {
  await sandbox.change({ minimumBuild: 1000 });
  await startSignedIn(page, sandbox);
  await expect(page.getByRole('button', { name: 'I-update ang app' })).toBeVisible();
  await expect(page.getByTestId(tab('home'))).toBeHidden();
});

test('a newer version in the store is offered on the account page', async ({ page, sandbox }) => {
  await sandbox.change({ releasedVersion: '1.1.0' });
  const storePage = page.waitForResponse(/apps\/details/);
  await startSignedIn(page, sandbox);
  await storePage;
  await page.getByTestId(tab('account')).click();
  await expect(page.getByRole('button', { name: 'I-update ang app' })).toBeVisible();
});

test('an owner who comes back later is not asked for anything, and the sign-in is renewed only once', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await expect(page.getByTestId(tab('home'))).toBeVisible();
  await sandbox.forward(2 * 60 * 60_000);
  await page.reload();
  await expect(page.getByTestId(tab('home'))).toBeVisible();
  const renewals = async () => (await sandbox.requests('refresh_token')).length;
  await expect.poll(renewals).toBe(1);
  await comeToRest(page);
  expect(await renewals()).toBe(1);
});

test('a phone that falls asleep while the sign-in is renewed is still signed in when it wakes', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await startSignedIn(page, sandbox);
  await expect(page.getByTestId(tab('home'))).toBeVisible();
  const renewals = async () => (await sandbox.requests('refresh_token')).length;
  // In the first round the answer comes late. In the second round it never comes.
  for (const [index, kind] of (['slow', 'answerLost'] as const).entries()) {
    await sandbox.trouble('refresh_token', kind, { wait: 10 * 60_000 });
    await sandbox.forward(2 * hour);
    await page.reload();
    await expect.poll(renewals).toBeGreaterThan(index);
    await wait(page, sandbox, 12);
    await sandbox.endTrouble();
    await page.getByTestId(tab('account')).tap();
    await comeToRest(page);
    await expect(page.getByTestId(tab('account'))).toHaveAttribute('aria-selected', 'true');
  }
});

test('an owner without a connection waits, and gets in as soon as it is back', async ({ page, sandbox }) => {
  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'onLine', { get: () => document.body.dataset.online === 'yes' }),
  );
  await startSignedIn(page, sandbox);
  await expect(page.getByText('Walang internet')).toBeVisible();
  expect(await sandbox.requests('get_feature_flags')).toHaveLength(0);
  await page.evaluate(() => {
    document.body.dataset.online = 'yes';
    dispatchEvent(new Event('online'));
  });
  await expect(page.getByTestId(tab('home'))).toBeVisible();
  for (const query of ['get_feature_flags', 'get_profile', 'get_wallets']) {
    await expect.poll(async () => (await sandbox.requests(query)).length).toBe(1);
  }
});

test('a store that can not order stock begins with the services', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox, 'tessie.load');
  await expect(page.getByTestId(tab('services'))).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByTestId(tab('home'))).toBeHidden();
  const [services, order] = await page.locator('[data-testid^="bottom-nav-bar-"]').all();
  await expect(services!).toHaveAttribute('data-testid', tab('services'));
  await expect(order!).toHaveAttribute('data-testid', tab('products'));
});

test('the next owner who signs in finds no data of the store before', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await expect(page.getByTestId(tab('home'))).toBeVisible();
  await page.evaluate((ofServices) => {
    const saved = {
      myCart: { objProductList: { 7: { quantity: 5, productInfo: { name: 'Left behind' } } } },
      sukiCustomersReducer: { sukis: [{ id: '1', first_name: 'Left behind' }] },
      messagesReducer: { messages: [{ id: '1', title: 'Left behind' }] },
      eServiceTransactionsReducer: { transactions: [{ payload: '{}', phone_number: 'Left behind' }] },
    };
    for (const [slice, state] of Object.entries(saved)) {
      sessionStorage.setItem(`storeline:root.${slice}`, `s${JSON.stringify(state)}`);
    }
    for (const key of ofServices) sessionStorage.setItem(`storeline:${key}`, 'sLeft behind');
  }, ofServices);
  await page.reload();
  await signOut(page);
  await expect(page.getByTestId(firstScreen)).toBeVisible();

  await enterNumber(page, '09171234508');
  await enterSentCode(page, sandbox, '09171234508');
  await expect(page.getByTestId(tab('home'))).toBeVisible();
  const kept = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
  expect(kept).toContain('Pilar');
  expect(kept).not.toMatch(/Left behind|Rosa/);
});

test('a new owner sees the goods even if the first answer about features was lost', async ({ page, sandbox }) => {
  await page.clock.install();
  await enterNumber(page);
  await sandbox.trouble('getFeatureFlags', 'nullAnswer');
  await enterSentCode(page, sandbox);
  await expect.poll(async () => (await sandbox.requests('get_feature_flags')).length).toBe(1);
  await page.clock.runFor(6000);
  await expect(page.getByTestId(/^home-product-/).first()).toBeVisible();
});
