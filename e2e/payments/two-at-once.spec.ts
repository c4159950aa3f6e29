import type { Page } from '@playwright/test';
import { chooseCoins, confirmId, openWaysToPay } from '../support/orderPayment';
import type { Sandbox } from '../support/sandbox';
import { enterLoadNumber, openLoadPayment } from '../support/sellLoad';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const payId = 'payment-details-pay-btn';

/** `open` leads to the button that pays, and `coins` is what the purchase costs. */
const purchases: Record<
  string,
  { button: string; coins: number; open: (page: Page, sandbox: Sandbox) => Promise<void> }
> = {
  load: {
    button: payId,
    coins: 48.5,
    open: async (page, sandbox) => {
      await startSignedIn(page, sandbox);
      await openLoadPayment(page);
    },
  },
  'a credit bill': {
    button: payId,
    coins: 620,
    open: async (page, sandbox) => {
      await rememberSignIn(page, sandbox);
      await page.goto('/?open=MyBills');
      await page.getByTestId('-bayaran-na').tap();
      await page.getByTestId('ledra-bill-summary-bayaran-na').tap();
      await page.getByTestId('payment-option-3').tap();
    },
  },
  'an order': {
    button: confirmId,
    coins: 500,
    open: async (page, sandbox) => {
      await openWaysToPay(page, sandbox);
      await chooseCoins(page, 500);
    },
  },
};

for (const [name, { button, coins, open }] of Object.entries(purchases)) {
  test(`after a link, an owner begins to sell load, goes back, and pays what was there before: ${name}`, async ({
    page,
    sandbox,
  }) => {
    await sandbox.changeStore('rosa.sarisari', { coins: 1000 });
    await open(page, sandbox);
    const pay = page.getByTestId(button).filter({ visible: true });
    const label = await pay.innerText();

    await page.evaluate(() =>
      dispatchEvent(new CustomEvent('storeline:link', { detail: 'storeline://open/services_telco' })),
    );
    await page.getByTestId('telco-service-0-huni').filter({ visible: true }).tap();
    await enterLoadNumber(page, '0918 555 0102');
    await expect(page.getByTestId('load-product-0').filter({ visible: true })).toBeVisible();
    for (let screen = 0; screen < 4; screen++) await page.goBack();

    await expect(pay).toHaveText(label);
    await pay.tap();
    await expect.poll(async () => (await sandbox.store('rosa.sarisari')).coins).toBe(1000 - coins);
  });
}
