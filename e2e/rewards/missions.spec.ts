/*
 * Follows missions through the places that show them: the prize wheel after an order, the loyalty
 * status, the account and the list of deals. The tests shape the sandbox first, with prizes,
 * faults or the clock, then act as the owner and wait for the texts. Where a screen has to notice
 * a change while the app is running, the test sends it an event instead of loading the page again.
 */
import { setClocks, tomorrowAt, wait } from '../support/clocks';
import { choosePayment, openWaysToPay } from '../support/orderPayment';
import { openLoadPayment } from '../support/sellLoad';
import { startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';
import { tryAgain } from '../support/tryAgain';

test('the wheel after an order gives its prize once, though its first answer is lost, and then offers the top-up', async ({
  page,
  sandbox,
}) => {
  // Gives the test three times the usual time, as the waits for the wheel alone may take 20 and 15
  // seconds.
  test.slow();
  const coins = { type: 'REBATE', name: '₱20 Tokara', text: ['', ''], picture: 'coins', amount: 20 } as const;
  await sandbox.change({ wheels: true });
  // All the prizes are the same, so the sum won is known wherever the wheel stops.
  await sandbox.update('missions', '7', { prizes: [coins, coins, coins] });
  // The app must offer a top-up after the prize wheel even if marketing tool 401 doesn't ask for it.
  await sandbox.update('tools', '401', { other_variables: '{"next_action_nudge_type":"DRIP_QUESTION"}' });
  await openWaysToPay(page, sandbox);
  await choosePayment(page, 1);
  await sandbox.trouble('turn_mission', 'answerLost');
  // Read before the order is confirmed, so the comparison covers both turns: the store must have
  // 20 coins more, not 40.
  const before = (await sandbox.store()).coins;
  await page.getByTestId('order-payment-confirm-btn').tap();

  await expect(page.getByText('Ulitin ang spin')).toBeVisible({ timeout: 20_000 });
  await page.getByText('Spin ulit').tap();
  await expect(page.getByText('Nanalo ka ng ₱20 sa Wallet mo!')).toBeVisible({ timeout: 15_000 });
  expect((await sandbox.store()).coins).toBe(before + 20);
  // Both turns did reach the service, so the single prize doesn't come from a request that was
  // never sent.
  expect(await sandbox.requests('turn_mission')).toHaveLength(2);
  await page.getByText('Magpatuloy sa top-up').tap();
  await expect(page.getByTestId('order-success-top-up-btn')).toBeInViewport();
});

test('a load that completes a mission says so, and so do the loyalty status, the account and the list', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await openLoadPayment(page);
  await page.getByTestId('payment-details-pay-btn').tap();
  await expect(page.getByTestId('service-nudge')).toContainText('voucher');
  // Opens the screen inside the running app. It has to know of the completed mission without a
  // fresh start.
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('storeline:open', { detail: { name: 'MyLoyaltyStatus', params: {} } })),
  );
  await expect(page.getByText('1 mission na lang')).toBeVisible();

  await page.goto('/?open=AccountHome');
  await expect(page.getByTestId('checklist-mission-0')).toContainText('Nakuha ang freebie');
  await page.getByText('Tingnan ang rewards').tap();
  // A strip below the mission's text says that the mission is completed.
  const ticket = page.getByRole('button', { name: 'Isang load lang sa isang customer' }).locator('xpath=../../..');
  await expect(ticket).toContainText('Kumpleto na');
});

test('the list of deals says if missions could not be loaded, and loads them at the next try', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  // Repeating the fault keeps it in place if the app asks again by itself, so the message has time
  // to appear.
  await sandbox.trouble('getMissions', 'serverError', { times: 9 });
  await page.goto('/?open=AllVouchers');
  const missing = page.getByText('Hindi makuha ang missions.');
  await expect(missing).toBeVisible();
  await page.getByTestId('deals-tab-my_missions').tap();
  await tryAgain(page, sandbox);
  await expect(missing).toBeHidden();

  // Both the deals and the missions fail to load. One press of the button must then load both.
  for (const operation of ['getMissions', 'getSuggestionBlock']) {
    await sandbox.trouble(operation, 'serverError', { times: 9 });
  }
  await page.reload();
  const again = page.getByTestId('load-again-btn');
  await expect(page.getByText('Hindi makuha ang mga deal.')).toBeVisible();
  await sandbox.endTrouble();
  // The deals are held back after the faults have ended. The button must go away at the press,
  // while they are still loading, and not only when they arrive.
  await sandbox.trouble('getSuggestionBlock', 'slow', { wait: 60_000 });
  await again.tap();
  await expect(again).toBeHidden();
  await sandbox.endTrouble();
  await expect(page.getByText('Magbenta ng load ngayon')).toBeVisible();
  // Still hidden after the deals have come, so the missions were loaded by the same press.
  await expect(again).toBeHidden();
});

test('on a phone that was left open for two nights, missions that have ended are not shown any more', async ({
  page,
  sandbox,
}) => {
  // From 20:30, the 36 hours below lead to 08:30 two days later, with two nights in between.
  await setClocks(page, sandbox, tomorrowAt('20:30'));
  await startSignedIn(page, sandbox);
  await page.getByTestId('bottom-nav-bar-account').tap();
  const today = page.getByText('Magbenta ng load ngayon');
  await expect(today).toBeVisible();
  await wait(page, sandbox, 36);
  // The owner comes back to the app.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(today).toBeHidden();
});
