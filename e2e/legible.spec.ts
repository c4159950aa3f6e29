import type { Page, TestInfo } from '@playwright/test';
import { closeOver, everyScreen, openOver } from './support/everyScreen';
import { fillCart } from './support/fillCart';
import { findIllegible } from './support/legible';
import { openScreen } from './support/openScreen';
import { confirmId } from './support/orderPayment';
import type { Sandbox } from './support/sandbox';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

/**
 * The size of the window, such as 360x640. A taller window also shows the parts that an owner must scroll to. Without a
 * size, these slow tests don't run.
 */
const [width = 0, height = 0] = (process.env.STORELINE_LEGIBLE ?? '').split('x').map(Number);
const shares = 6;

const english = /\b(the|your|you|with|for|from|is|are|was|this|please|when|how|what|will|has|have)\b/i;
const filipino = /\b(ang|mga|ng|mo|ka(?!-)|ko|kang|ito|hindi|wala|para|dito|kung|nang)\b/i;
/** These texts exist in only one language. */
const given = /^(Delivery schedules may|Secure your account|Sa pag-click ng save)/;

const views = [
  { language: 'ph', foreign: english, theme: 'defaultDark' },
  { language: 'eng', foreign: filipino, theme: 'lightTheme' },
  { language: 'ph', foreign: english, theme: 'lightTheme' },
  { language: 'eng', foreign: filipino, theme: 'defaultDark' },
];

test.use({ deviceScaleFactor: 3, ...(width && { viewport: { width, height } }) });

for (const { language, foreign, theme } of width ? views : []) {
  /**
   * Opens the app in this language and theme. The returned function `look` checks the open screen, and adds the faults
   * of this screen to the list `faults`.
   */
  const start = async (page: Page, sandbox: Sandbox, info: TestInfo) => {
    test.setTimeout(900_000);
    await sandbox.change({ settings: { DEFAULT_LANGUAGE: language } });
    await startSignedIn(page, sandbox, undefined, { USER_THEME: theme });
    await page.getByTestId('bottom-nav-bar-home').waitFor();
    const desk = await page.context().newPage();
    const faults: string[] = [];
    const look = async (name: string) => {
      await page.waitForLoadState('networkidle');
      const { texts, ...found } = await findIllegible(page, desk, info.outputPath(`${name}.png`));
      const strange = texts.filter((text) => foreign.test(text) && !given.test(text));
      const all = [...found.faults, ...strange.map((text) => `in the other language: ${text}`)];
      faults.push(...all.map((fault) => `${name}: ${fault}`));
    };
    return { look, faults };
  };

  for (let share = 0; share < shares; share++) {
    test(`each screen in ${language}, ${theme}: ${share + 1} of ${shares}`, async ({ page, sandbox }, info) => {
      const { look, faults } = await start(page, sandbox, info);
      for (const name of everyScreen.filter((_, index) => index % shares === share)) {
        await openOver(page, name);
        await look(name);
        await closeOver(page);
      }
      expect(faults).toEqual([]);
    });
  }

  test(`an order in ${language}, ${theme}`, async ({ page, sandbox }, info) => {
    const { look, faults } = await start(page, sandbox, info);
    await fillCart(page, sandbox, { '1101000': 60, '1101001': 2 });
    const supplier = { merchantId: '1', merchantName: 'Storeline Direct' };
    for (const name of ['Cart', 'OrderPerMerchant', 'OrderConfirm']) {
      await openScreen(page, name, supplier);
      await look(name);
    }
    const next = async (testId: string) => {
      await page.getByTestId(testId).tap();
      await look(testId);
    };
    await next('confirm-order-btn');
    await next('delivery-date-3');
    await next('confirm-delivery-date-btn');
    await next('payment-option-3');
    await next('payment-option-1');
    await next('payment-details-pay-btn');
    await next(confirmId);
    expect(faults).toEqual([]);
  });
}
