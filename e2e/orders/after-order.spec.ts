import { linkTo } from '../../sandbox/world/catalog/tools/tool';
import { day, hour, setClocks, toDate, tomorrowAt } from '../support/clocks';
import { fillCart } from '../support/fillCart';
import { openScreen } from '../support/openScreen';
import { choosePayment, confirmId, openWaysToPay } from '../support/orderPayment';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

test('a rider is asked for a top-up once, though the answer to the first request is lost', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  await sandbox.trouble('top-up-requests', 'answerLost');
  // The services open by themselves after 15 seconds. So the test fills in the sum while the page still opens.
  await Promise.all([
    openScreen(page, 'OrderSuccess', { selectedDeliveryDate: toDate(Date.now() + 2 * day + 8 * hour) }),
    page.getByTestId('order-success-top-up-amount').fill('500'),
  ]);
  await page.getByTestId('order-success-top-up-submit-btn').tap();
  await expect(page.getByText('Hindi pa sigurado ang request mo')).toBeVisible();
  await page.waitForTimeout(1000);
  await page.getByText('Subukan ulit', { exact: true }).tap();
  await expect(page.getByText('Natanggap ang request mo')).toBeVisible();
  await expect(page.getByTestId('order-success-top-up-amount')).toBeHidden();
  // The app has sent the request twice, but with the same id, so the rider is asked only once.
  const names = (await sandbox.requests('top-up-requests')).map(({ fields }) => fields.c_order_id);
  expect(names).toHaveLength(2);
  expect(new Set(names).size).toBe(1);
});

for (const { what, operation, offer } of [
  { what: 'missions', operation: 'getMissions', offer: 'order-success-top-up-amount' },
  // The form for the top-up is part of a proposal. Without proposals, the app shows only a button for the top-up.
  { what: 'proposals', operation: 'get_marketing_tools_by_type', offer: 'order-success-top-up-btn' },
]) {
  test(`a top-up by the rider is offered before anything else opens after an order, though its ${what} never come`, async ({
    page,
    sandbox,
  }) => {
    await openWaysToPay(page, sandbox);
    await choosePayment(page, 1);
    await sandbox.trouble(operation, 'noAnswer', { times: 9 });
    await page.getByTestId(confirmId).tap();
    await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
    const services = page.getByLabel('Buksan ang services');
    await expect(services).toBeHidden();
    await expect(page.getByTestId(offer)).toBeVisible({ timeout: 12_000 });
    await expect(services).toBeVisible();
  });
}

test('the proposal after an order opens by itself, unless the owner has left', async ({ page, sandbox }) => {
  const settings = {
    next_action_nudge_type: 'REDIRECT',
    next_action_nudge_default_cta_text: 'Tingnan',
    next_action_nudge_redirection_link: linkTo('services-telco'),
    next_action_nudge_with_auto_redirect: true,
    next_action_nudge_countdown_cta_location: 'Load',
  };
  await sandbox.update('tools', '401', { other_variables: JSON.stringify(settings) });
  await startSignedIn(page, sandbox);
  const succeed = () => openScreen(page, 'OrderSuccess', { selectedDeliveryDate: 'Dec 25, 2026' });
  const proposal = page.getByTestId('next-action');
  const networks = page.getByTestId('telco-service-0-huni');
  // The countdown is short. So the test looks for the proposal while the page still opens.
  await Promise.all([succeed(), expect(proposal).toContainText('Load')]);
  await expect(networks).toBeVisible();

  const leave = async () => {
    await expect(proposal).toContainText('Load');
    await page.getByText('Isara', { exact: true }).tap();
  };
  await Promise.all([succeed(), leave()]);
  await page.waitForTimeout(8000);
  await expect(networks).toBeHidden();
});

test('the soonest date that can be reserved late in the day is preselected at the checkout', async ({
  page,
  sandbox,
}) => {
  await sandbox.change({ flags: { is_reservation_model_enabled: true, is_next_day_delivery_enabled: true } });
  // At 17:30, the owner can no longer choose tomorrow for the delivery.
  await setClocks(page, sandbox, tomorrowAt('17:30'));
  await startSignedIn(page, sandbox);
  await expect(page.getByTestId('home-merchant-1')).toBeVisible();
  await fillCart(page, sandbox, { '1101000': 60 });
  await openScreen(page, 'ProductShelfUI', { merchantId: '1' });
  await page.getByTestId('reserve-date-1').tap();
  await page.getByTestId('reserve-date-btn').tap();
  await page.getByTestId('shelf-checkout-btn').tap();
  await page.getByTestId('checkout-1').tap();
  await page.getByTestId('confirm-order-btn').tap();
  await expect(page.getByTestId('delivery-date-0')).toBeChecked();
});

test('an owner is told once that a reserved date is about to end, and once that it has', async ({ page, sandbox }) => {
  await sandbox.change({ flags: { is_reservation_model_enabled: true } });
  await page.clock.install();
  await startSignedIn(page, sandbox);
  await expect(page.getByTestId('home-merchant-1')).toBeVisible();
  await openScreen(page, 'ProductShelfUI', { merchantId: '1' });
  await page.getByTestId('reserve-date-3').tap();
  await page.getByTestId('reserve-date-btn').tap();
  await expect(page.getByTestId('reserve-date-btn')).toBeHidden();
  const ending = page.getByText('Malapit nang matapos ang reserba mo sa');
  const ended = page.getByText('Natapos na ang reserba mo');
  await page.clock.fastForward('25:10');
  await expect(ending).toBeVisible();
  await page.getByText('Isara', { exact: true }).tap();
  await page.clock.fastForward('05:00');
  await expect(ended).toBeVisible();
  await page.getByText('Mamaya na lang').tap();
  await page.clock.fastForward('30:00');
  await expect(ending.or(ended)).toHaveCount(0);
});
