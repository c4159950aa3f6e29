import type { Page } from '@playwright/test';
import { choosePayment, confirmId, openWaysToPay, orderGoods } from '../support/orderPayment';
import type { Sandbox } from '../support/sandbox';
import { chooseLoadProduct, enterLoadNumber, openLoadPayment } from '../support/sellLoad';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const pay = (page: Page) => page.getByTestId('payment-details-pay-btn').tap();

/** Sells a load whose result nobody can tell. */
const sellUnclearLoad = async (page: Page, sandbox: Sandbox) => {
  await sandbox.trouble('load', 'answerLost');
  await sandbox.trouble('GET orders/status', 'serverError', { times: 9 });
  await pay(page);
  await expect(page.getByText('Hindi pa sigurado', { exact: true })).toBeVisible();
};

/** Sells a load whose answer gets lost. The returned function decides what the service then says about the load. */
const sellLostLoad = async (page: Page, sandbox: Sandbox) => {
  await startSignedIn(page, sandbox);
  await openLoadPayment(page);
  await sandbox.trouble('load', 'answerLost');
  let found: object | null = null;
  await page.route(/orders\/status\?/, (route) => route.fulfill({ json: { success: true, data: found } }));
  await pay(page);
  await expect(page.getByText('Hindi pa sigurado', { exact: true })).toBeVisible();
  return (transaction_status: string) => {
    found = { transaction_status };
  };
};

/** Returns a list of the messages that were visible for at least a second. */
const readMessages = async (page: Page) => {
  const read: string[] = [];
  await page.exposeFunction('hear', (message: string) => read.push(message));
  await page.addInitScript(() => {
    const hear = (node: Node) =>
      node.isConnected && (window as never as { hear: (text: string) => void }).hear(node.textContent ?? '');
    new MutationObserver((changes) => {
      for (const { addedNodes } of changes) {
        for (const node of addedNodes) {
          if ((node as HTMLElement).dataset?.testid === 'toast') setTimeout(hear, 1000, node);
        }
      }
    }).observe(document, { childList: true, subtree: true });
  });
  return read;
};

test('a load whose result came behind another page is not sold again', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await openLoadPayment(page);
  await sellUnclearLoad(page, sandbox);

  await sandbox.trouble('GET orders/statuses', 'slow', { wait: 60_000 });
  await page.getByRole('button', { name: 'Isara' }).tap();
  // Opens the list of networks without the home of the services, which would show the result.
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('storeline:open', { detail })), {
    name: 'LoadStack',
    params: { serviceData: { eServiceType: 'telco', category: 'TELCO' } },
  });
  await page.getByTestId('telco-service-0-huni').filter({ visible: true }).tap();
  await enterLoadNumber(page);
  const answered = page.waitForResponse(/orders\/statuses/);
  await sandbox.endTrouble();
  await answered;
  await page.waitForTimeout(1500);
  await chooseLoadProduct(page);
  await pay(page);
  // On a slow machine, a message has told the result by now. Then the app asks before it sends the load again.
  await expect(page.getByText(/Walang bagong ipinadala|Nabayaran mo na ito kanina/)).toBeVisible();
  expect(await sandbox.requests('load')).toHaveLength(1);
});

test('the page that says "not sure yet" shows by itself that the load was sent, and the owner is told once', async ({
  page,
  sandbox,
}) => {
  const read = await readMessages(page);
  await startSignedIn(page, sandbox);
  await openLoadPayment(page);
  await sellUnclearLoad(page, sandbox);
  await sandbox.endTrouble();
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  await expect(page.getByText('Hindi pa sigurado', { exact: true })).toBeHidden();
  await page.waitForTimeout(1500);
  await page.getByRole('button', { name: 'Isara' }).tap();
  await page.waitForTimeout(1500);
  expect([read, (await sandbox.requests('load')).length]).toEqual([[], 1]);
});

test('a failure that the page has shown in place of "not sure yet" is not told again at the next start', async ({
  page,
  sandbox,
}) => {
  const endWith = await sellLostLoad(page, sandbox);
  endWith('ORDER_NOT_PROCESSED');
  await expect(page.getByText('Hindi pa sigurado', { exact: true })).toBeHidden({ timeout: 20_000 });
  await page.waitForTimeout(1500);
  await page.goto('/');
  await page.waitForTimeout(10_000);
  await expect(page.getByTestId('toast')).toBeHidden();
});

test('a failure that is known only later stays until the owner touches the screen, and hides no other message', async ({
  page,
  sandbox,
}) => {
  const endWith = await sellLostLoad(page, sandbox);
  await orderGoods(page, sandbox, { '1101000': 60 }, 3);
  await choosePayment(page, 7);
  const form = page.frameLocator('iframe');
  await form.getByLabel(/Numero ng card/).fill('4111111111111111');
  await form.getByLabel(/MM\/YY/).fill('1239');
  await form.getByLabel('CVV').fill('123');
  endWith('FAILED');
  const told = page.getByText(/^Hindi natuloy ang Regular 50/);
  await expect(told).toBeVisible({ timeout: 20_000 });
  await page.waitForTimeout(5000);
  // The app doesn't hear a touch in a frame.
  await form.getByRole('button', { name: /Gamitin/ }).tap();
  await expect(page.getByText(/Hindi tinanggap ang card/)).toBeVisible();
  await expect(told).toBeVisible();
  // The button "Back" is below this place.
  await page.touchscreen.tap(50, 30);
  await expect(told).toBeHidden();
  await expect(form.getByLabel('CVV')).toBeVisible();
});

test('a failure that is known only later goes once the second try was paid', async ({ page, sandbox }) => {
  const endWith = await sellLostLoad(page, sandbox);
  await page.getByRole('button', { name: 'Isara' }).tap();
  await openLoadPayment(page);
  endWith('FAILED');
  const told = page.getByText(/^Hindi natuloy ang Regular 50/);
  await expect(told).toBeVisible({ timeout: 60_000 });
  await page.waitForTimeout(4000);
  await pay(page);
  await expect(page.getByText('Naipadala na ang load!')).toBeVisible();
  await expect(told).toBeHidden({ timeout: 1000 });
});

test('a failure that is known only later goes after a press on a key', async ({ page, sandbox }) => {
  const endWith = await sellLostLoad(page, sandbox);
  await page.getByRole('button', { name: 'Isara' }).tap();
  endWith('FAILED');
  const told = page.getByText(/^Hindi natuloy ang Regular 50/);
  await expect(told).toBeVisible({ timeout: 60_000 });
  await page.keyboard.press('Tab');
  await expect(told).toBeHidden();
});

test('a failure that is known only later stays if the owner goes back to the page that says "not sure yet"', async ({
  page,
  sandbox,
}) => {
  const endWith = await sellLostLoad(page, sandbox);
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('storeline:open', { detail })), {
    name: 'UpdatesAndMessages',
    params: { screen: 'Messages', params: { ttiTimeStart: 0 } },
  });
  await expect(page.getByText('Hindi pa sigurado', { exact: true })).toBeHidden();
  endWith('FAILED');
  const told = page.getByText(/^Hindi natuloy ang Regular 50/);
  await expect(told).toBeVisible({ timeout: 60_000 });
  await page.goBack();
  await expect(page.getByText('Hindi pa sigurado', { exact: true })).toBeVisible();
  await page.waitForTimeout(3000);
  await expect(told).toBeVisible({ timeout: 1 });
});

test('at the next start, the owner has time to read the results of two payments', async ({ page, sandbox }) => {
  const read = await readMessages(page);
  await startSignedIn(page, sandbox);
  for (const number of ['0918 555 0101', '0918 555 0102']) {
    await page.goto('/');
    await page.getByText('Load', { exact: true }).filter({ visible: true }).last().tap();
    await page.getByTestId('telco-service-0-huni').tap();
    await enterLoadNumber(page, number);
    await chooseLoadProduct(page);
    await sellUnclearLoad(page, sandbox);
  }
  await sandbox.endTrouble();
  await page.goto('/');
  await expect
    .poll(() => read.sort())
    .toEqual(['Natuloy ang Regular 50 para sa 0918 555 0101', 'Natuloy ang Regular 50 para sa 0918 555 0102']);
});

for (const end of ['whose answer is lost', 'during which the app is closed']) {
  test(`an order ${end} is the only one that counts after a card was left at its bank`, async ({ page, sandbox }) => {
    const read = await readMessages(page);
    await openWaysToPay(page, sandbox);
    await choosePayment(page, 7);
    const form = page.frameLocator('iframe');
    await form.getByLabel(/Numero ng card/).fill('4242424242424242');
    await form.getByLabel(/MM\/YY/).fill('1239');
    await form.getByLabel('CVV').fill('123');
    await form.getByRole('button', { name: /Gamitin/ }).tap();
    await page.waitForTimeout(1000);
    await page.getByTestId(confirmId).tap();
    await expect(form.getByLabel('Code')).toBeVisible();
    await page.goBack();

    await page.getByTestId('order-status-other-way-btn').tap();
    await choosePayment(page, 1);
    await page.waitForTimeout(1000);
    const isLost = end === 'whose answer is lost';
    await sandbox.trouble('orderCreate', isLost ? 'answerLost' : 'slow', { wait: 5000 });
    await page.getByTestId(confirmId).tap();
    // The card may still be accepted, so the app asks first.
    await page.getByText('Mag-order ulit').tap();
    if (isLost) await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
    else {
      const placed = (await sandbox.orders()).length + 1;
      await expect.poll(async () => (await sandbox.requests('orderCreate')).length).toBe(2);
      await page.goto('about:blank');
      await expect.poll(async () => (await sandbox.orders()).length).toBe(placed);
    }
    await page.waitForTimeout(1500);
    read.length = 0;
    await page.goto('/');
    await page.waitForTimeout(5000);
    expect(read).toEqual(isLost ? [] : ['Natuloy ang huli mong order.']);
  });
}
