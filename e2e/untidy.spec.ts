import type { Page } from '@playwright/test';
import { giveCamera } from './support/camera';
import { closeOver, everyScreen, openOver } from './support/everyScreen';
import { fillBill } from './support/fillBill';
import { comeToRest } from './support/lookFirst';
import { choosePayment, orderGoods } from './support/orderPayment';
import type { Sandbox } from './support/sandbox';
import { openLoadPayment } from './support/sellLoad';
import { enterNumber, enterSentCode, pressDigits } from './support/signIn';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

/**
 * With a seed, the sandbox leaves parts out of its answers. The seed decides which. Without a seed, these tests don't
 * run, because they take minutes.
 */
const seed = Number(process.env.STORELINE_UNTIDY ?? 0);
const shares = 10;

const words = (page: Page) => page.locator('body').innerText();

const faultsIn = (text: string) => text.match(/.*(undefined|\bnull\b|NaN|\[object|Hindi mabuksan ang page).*/g) ?? [];

/** Opens the app. Returns a list to which each error of the page is added. */
const start = async (page: Page, sandbox: Sandbox) => {
  const faults: string[] = [];
  page.on('pageerror', ({ message }) => faults.push(message));
  await startSignedIn(page, sandbox);
  await page.getByTestId('bottom-nav-bar-home').waitFor();
  return faults;
};

for (let share = 0; share < shares && seed; share++) {
  test(`screens open, and can be left, whatever is missing from answers: ${share + 1} of ${shares}`, async ({
    page,
    sandbox,
  }) => {
    const faults = await start(page, sandbox);
    const home = page.getByTestId('bottom-nav-bar-home');
    for (const name of everyScreen.filter((_, index) => index % shares === share)) {
      await openOver(page, name);
      await page.waitForTimeout(500);
      const shown = await words(page);
      faults.push(...faultsIn(shown).map((fault) => `${name}: ${fault}`));
      const isStuck = async () => (await words(page)) === shown && !(await home.isVisible());
      // If a field has the keyboard, the first press only closes the keyboard.
      for (let press = 0; press < 3 && (await isStuck()); press++) {
        await page.keyboard.press('Escape');
        await page.waitForTimeout(400);
      }
      if (await isStuck()) faults.push(`${name}: no way back`);
      await closeOver(page);
    }
    expect(faults).toEqual([]);
  });
}

for (let share = 0; share < shares && seed; share++) {
  test(`no word is lost if ids, sums and flags come in another form: ${share + 1} of ${shares}`, async ({
    page,
    sandbox,
  }) => {
    const names = everyScreen.filter((_, index) => index % shares === share);
    // Leave out the minutes of countdowns, such as "47m", and the greeting, because they can change between two visits.
    const changing = /\dm$|^Magandang/;
    // Other services have their own word for a sale that was made, no links in deals, and fewer bills in their list.
    const differing = /^(Successful|Umorder pa|Hulugang bill .*|Bayaran sa .*|₱4,180\.50)$/;
    const lines = async () =>
      (await words(page)).split('\n').filter((line) => !changing.test(line) && !differing.test(line));
    const visit = async (untidy: number, look: (name: string) => Promise<unknown>) => {
      await sandbox.change({ untidy });
      await page.goto('/');
      for (const name of names) {
        await openOver(page, name);
        await comeToRest(page);
        await look(name);
        await closeOver(page);
      }
    };
    await sandbox.change({ untidy: 0 });
    // Without a camera, some screens change their words late, when the browser has looked for one.
    await giveCamera(page);
    await start(page, sandbox);
    const shown: Record<string, string[]> = {};
    await visit(0, async (name) => {
      shown[name] = await lines();
    });
    // Leave out words that don't stay, such as those of a countdown. The other order also leaves out messages that were
    // still there from the screen before.
    names.reverse();
    await visit(0, async (name) => {
      const again = await lines();
      shown[name] = shown[name]!.filter((line) => again.includes(line));
    });
    await visit(-Math.abs(seed), (name) =>
      expect
        .soft(async () => {
          const left = await lines();
          expect(shown[name]!.filter((line) => !left.includes(line))).toEqual([]);
        }, name)
        .toPass({ timeout: 5000 }),
    );
  });
}

const proofs = {
  otp: enterSentCode,
  mpin: async (page: Page) => {
    await page.getByTestId('mpin-button').tap();
    await page.getByTestId('mpin-0').waitFor();
    await pressDigits(page, '2580');
  },
};

for (const [way, prove] of seed ? Object.entries(proofs) : []) {
  test(`an owner signs in by ${way}, and stays in`, async ({ page, sandbox }) => {
    await enterNumber(page);
    await page
      .getByTestId(/^(otp|mpin)-button$/)
      .first()
      .waitFor();
    test.skip(await page.getByTestId(`${way}-button`).isHidden(), 'The answer lacks this way.');
    await prove(page, sandbox);
    const home = page.getByTestId('bottom-nav-bar-home');
    await expect(home).toBeVisible();
    await page.reload();
    await expect(home).toBeVisible();
  });
}

const remit = async (page: Page) => {
  await page.goto('/?open=RemittanceHome');
  await page.getByTestId('remittance-send').tap();
  await page.getByText('Padala Agad', { exact: true }).tap();
  await page.getByTestId('remittance-group-sender').tap();
  await page.getByTestId('remittance-form-save-btn').waitFor();
};

const errands: Readonly<Record<string, (page: Page, sandbox: Sandbox) => Promise<unknown>>> = {
  'a bill': (page) => fillBill(page, '100'),
  'a remittance': remit,
  load: async (page) => {
    await openLoadPayment(page);
    await choosePayment(page, 3);
  },
  'an order': async (page, sandbox) => {
    await orderGoods(page, sandbox, { '1101000': 60 }, 3);
    await choosePayment(page, 1);
    await page.getByTestId('order-payment-confirm-btn').waitFor();
  },
};

for (const [name, run] of seed ? Object.entries(errands) : []) {
  test(`${name} goes as far as the answers allow, without any error`, async ({ page, sandbox }) => {
    const faults = await start(page, sandbox);
    page.setDefaultTimeout(8000);
    // `run` fails if an answer lacks a text that `run` looks for. This isn't a fault of the app, so ignore it, and
    // check only the page.
    await run(page, sandbox).catch(() => {});
    expect([...faults, ...faultsIn(await words(page))]).toEqual([]);
  });
}
