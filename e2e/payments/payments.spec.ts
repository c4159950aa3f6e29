import type { Page } from '@playwright/test';
import type { Trouble } from '../../sandbox/trouble';
import { pressKeys } from '../support/pressKeys';
import type { Sandbox } from '../support/sandbox';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const rosa = 'rosa.sarisari';
const ways = { one: 'test/pay', three: 'payTest' } as const;
type Way = keyof typeof ways;

const openPayments = async (page: Page, sandbox: Sandbox) => {
  await sandbox.change({ settings: { TEST_PAYMENT: true } });
  await sandbox.changeStore(rosa, { coins: 1000 });
  await startSignedIn(page, sandbox);
  // If the app asks whether to pay once more, the owner always agrees.
  await page.addLocatorHandler(page.getByRole('button', { name: 'Magbayad ulit' }), (again) => again.click());
  await page.getByText('Test payment').click();
};

const button = (page: Page, way: Way) => page.getByTestId(`test-payment-${way}`);
/** The text on the test screen that shows the results of all payments made in this way. */
const heard = (page: Page, way: Way) => page.getByTestId(`test-payment-${way}-heard`);
const paid = async (sandbox: Sandbox) => (1000 - (await sandbox.store(rosa)).coins) / 100;

/**
 * Taps a button twice. The taps come from inside the page, so that the pause between them is exact even on a busy
 * machine.
 */
const tapTwice = (page: Page, way: Way, pause: number) =>
  button(page, way).evaluate(async (element: HTMLElement, wait) => {
    element.click();
    await new Promise((resolve) => setTimeout(resolve, wait));
    element.click();
  }, pause);

const pauses = [50, 100, 150, 200, 250, 300, 350, 400, 450, 500];

/**
 * Each kind of trouble, with the result that the owner reads after a double tap. If the result says that nothing was
 * paid, another tap makes the payment.
 */
const troubles: [kind: Trouble['kind'], outcome: string][] = [
  ['slow', 'paid'],
  ['noAnswer', 'not known'],
  ['answerLost', 'paid'],
  ['unknownError', 'paid'],
  ['nullAnswer', 'paid'],
  ['serverError', 'not known'],
  ['notJson', 'not known'],
  ['unauthenticated', 'notSent'],
  ['reject', 'rejected'],
];
/**
 * These two kinds of trouble are tested only with REST payments. The risk check (`reject`) can refuse only REST
 * payments. A test of `noAnswer` takes long, because the app waits for the answer.
 */
const isForRest = (kind: Trouble['kind']) => kind === 'reject' || kind === 'noAnswer';

for (const way of Object.keys(ways) as Way[]) {
  test(`a payment tapped twice, after any pause, is made once (${way})`, async ({ page, sandbox }) => {
    test.slow();
    await openPayments(page, sandbox);
    const outcomes: string[] = [];
    for (const [index, pause] of pauses.entries()) {
      await sandbox.changeStore(rosa, { coins: 1000 });
      await tapTwice(page, way, pause);
      outcomes.push('paid');
      await expect(heard(page, way)).toHaveText(outcomes.join(', '));
      // After a result, the app ignores taps for a second. So wait before the next double tap.
      await page.waitForTimeout(1100);
      expect([pause, await paid(sandbox)]).toEqual([pause, 1]);
      expect(await sandbox.requests(ways[way])).toHaveLength(index + 1);
    }
  });

  test(`a payment in any trouble is made once, and its owner is told the result (${way})`, async ({
    page,
    sandbox,
  }) => {
    test.slow();
    await openPayments(page, sandbox);
    const outcomes: string[] = [];
    const expectHeard = async (outcome: string) => {
      outcomes.push(outcome);
      await expect(heard(page, way)).toHaveText(outcomes.join(', '), { timeout: 40_000 });
    };
    for (const [kind, outcome] of troubles) {
      if (way === 'three' && isForRest(kind)) continue;
      await sandbox.changeStore(rosa, { coins: 1000 });
      await sandbox.trouble(ways[way], kind, { wait: 1500 });
      await tapTwice(page, way, 200);
      await expectHeard(outcome);
      expect([kind, await paid(sandbox)]).toEqual([kind, outcome === 'paid' ? 1 : 0]);
      await page.waitForTimeout(1100);
      if (outcome === 'paid') continue;

      await button(page, way).click();
      await expectHeard('paid');
      expect([kind, await paid(sandbox)]).toEqual([kind, 1]);
      await page.waitForTimeout(1100);
    }
  });
}

test('an owner who leaves during a payment and pays again is told about the first payment', async ({
  page,
  sandbox,
}) => {
  await openPayments(page, sandbox);
  await sandbox.trouble('test/pay', 'slow', { wait: 3000 });
  await button(page, 'one').click();
  await page.goBack();
  await page.getByText('Test payment').click();
  await expect(heard(page, 'one')).toHaveText('nothing yet');
  await button(page, 'one').click();
  await expect(heard(page, 'one')).toHaveText('paid before');
  expect(await paid(sandbox)).toBe(1);
  expect(await sandbox.requests('test/pay')).toHaveLength(1);
});

for (const isMade of [true, false]) {
  test(`an app that was closed half-way asks first whether the payment was made (${isMade})`, async ({
    page,
    sandbox,
  }) => {
    await openPayments(page, sandbox);
    await sandbox.trouble('test/pay', isMade ? 'slow' : 'noAnswer');
    await button(page, 'one').click();
    await expect.poll(async () => (await sandbox.requests('test/pay')).length).toBe(1);
    await page.reload();
    if (isMade) await expect.poll(() => paid(sandbox)).toBe(1);

    await page.getByText('Test payment').click();
    await button(page, 'one').click();
    await expect(heard(page, 'one')).toHaveText(isMade ? 'paid before' : 'paid');
    expect(await paid(sandbox)).toBe(1);
    const references = (await sandbox.requests('test/pay')).map(({ fields }) => fields.reference);
    expect(new Set(references).size).toBe(1);
  });
}

const waysOut = { leaves: (page: Page) => page.goBack(), 'closes the app': (page: Page) => page.reload() };
for (const [name, goOut] of Object.entries(waysOut)) {
  test(`an owner who ${name} while a payment is in any trouble, and asks again, pays once`, async ({
    page,
    sandbox,
  }) => {
    test.slow();
    await openPayments(page, sandbox);
    for (const [kind] of troubles) {
      // The tests above cover these two kinds.
      if (kind === 'slow' || kind === 'noAnswer') continue;
      await sandbox.changeStore(rosa, { coins: 1000 });
      const asked = (await sandbox.requests('test/pay')).length;
      await sandbox.trouble('test/pay', kind);
      await sandbox.trouble('test/payment', 'slow', { wait: 60_000 });
      await button(page, 'one').click();
      await expect(button(page, 'one')).toBeVisible();
      await expect.poll(async () => (await sandbox.requests('test/pay')).length).toBe(asked + 1);
      await goOut(page);
      await page.getByText('Test payment').click();
      await expect(async () => {
        if (!(await heard(page, 'one').textContent())?.includes('paid')) await button(page, 'one').click();
        // If the look-up ended before the press, the app would ask whether to pay once more.
        await sandbox.endTrouble();
        await expect(heard(page, 'one')).toHaveText(/paid/, { timeout: 4000 });
      }).toPass();
      expect([kind, await paid(sandbox)]).toEqual([kind, 1]);
      await page.waitForTimeout(1100);
    }
  });
}

test('at the next start, an owner is told of a payment that has succeeded', async ({ page, sandbox }) => {
  await openPayments(page, sandbox);
  await sandbox.trouble('test/pay', 'slow');
  await button(page, 'one').click();
  await expect.poll(async () => (await sandbox.requests('test/pay')).length).toBe(1);
  await page.reload();
  await expect.poll(() => paid(sandbox)).toBe(1);
  await page.getByText('Test payment').click();
  await page.getByText('Look up what is not known').click();
  await expect(page.getByTestId('toast')).toHaveText('Natuloy ang bayad mo');
});

test('a payment that fails after its owner has approved it is not shown as paid', async ({ page, sandbox }) => {
  await openPayments(page, sandbox);
  await sandbox.changeStore(rosa, { verifyPaymentsFrom: 1 });
  await button(page, 'one').click();
  await page.getByTestId('mpin-button').click();
  await sandbox.changeStore(rosa, { coins: 50 });
  await pressKeys(page, 'transaction-mpin-key-', '2580');
  await expect(page.getByText('Kulang ang Wallet mo.')).toBeVisible();
  // The reason could also be a wrong MPIN, so the app doesn't offer to send the same MPIN again.
  await expect(page.getByTestId('transaction-mpin-submit-btn')).toBeHidden();
  await pressKeys(page, 'transaction-mpin-key-', '2580');
  await expect(page.getByText('Kulang ang Wallet mo.')).toBeVisible();
  await page.getByTestId('transaction-mpin-close-btn').click();
  await page.getByTestId('verification-options-close-btn').click();
  await expect(heard(page, 'one')).toHaveText('not known');
  expect((await sandbox.store(rosa)).coins).toBe(50);
});

for (const kind of ['unknownError', 'nullAnswer', 'answerLost', 'serverError'] as const) {
  test(`an owner who leaves after an unclear answer to the proof is told the result of the payment (${kind})`, async ({
    page,
    sandbox,
  }) => {
    await openPayments(page, sandbox);
    await sandbox.changeStore(rosa, { verifyPaymentsFrom: 1 });
    await button(page, 'one').click();
    await page.getByTestId('mpin-button').click();
    await sandbox.trouble('VerifyMpin', kind);
    await pressKeys(page, 'transaction-mpin-key-', '2580');
    await expect(page.getByText(/^I-check ang internet mo|^Unexpected state/)).toBeVisible();
    await page.getByTestId('transaction-mpin-close-btn').click();
    await page.getByTestId('verification-options-close-btn').click();
    const isMade = kind !== 'serverError';
    await expect(heard(page, 'one')).toHaveText(isMade ? 'paid' : 'not known');
    expect(await paid(sandbox)).toBe(isMade ? 1 : 0);
  });
}
