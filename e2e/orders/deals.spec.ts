/*
 * Checks that a discount or deal has the same effect wherever the owner sees a price, and in the
 * amount that is charged. Most tests put 200 and 50 pieces of two products into the cart, which
 * cost ₱2,622.50 in full, ₱2,465.15 with 6% off, and ₱2,365.15 with a deal of ₱100 on top. So the
 * sum on a screen tells which promotions are in force. Where time matters, the clocks of the page
 * and the sandbox are set before the app opens and then moved together, because both decide
 * whether an offer is open.
 */
import { hour, setClocks, tomorrowAt, wait } from '../support/clocks';
import { fillCart } from '../support/fillCart';
import { findOnShelf } from '../support/findOnShelf';
import { comeToRest } from '../support/lookFirst';
import { openScreen } from '../support/openScreen';
import { choosePayment, confirmId } from '../support/orderPayment';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';
import { tryAgain } from '../support/tryAgain';

test('card, quick add, cart and order show the same price, also if a discount ends meanwhile', async ({
  page,
  sandbox,
}) => {
  // The sandbox gets the time as UTC text without a zone: "2027-01-05T08:30:00.000Z" becomes
  // "2027-01-05 08:30:00".
  const inAnHour = new Date(Date.now() + 3_600_000).toISOString().slice(0, 19).replace('T', ' ');
  // This promotion is the 6% off. When it ends, 12.50 is charged again in place of 11.75.
  await sandbox.update('promotions', '501', { display_end_time: inAnHour });
  await sandbox.update('products', '1100000', { price: 12.5 });
  // Install the clock before the app loads. Timers that the app had started earlier would not
  // follow the jump of an hour below.
  await page.clock.install();
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'ProductShelfUI', { merchantId: '1' });
  const add = await findOnShelf(page, 'Sabawan Chicken Noodles 55 g');
  const card = page
    .getByRole('button', { name: /^Sabawan Chicken Noodles 55/ })
    .filter({ visible: true })
    .first();
  await expect(card).toContainText('₱11.75');
  await add.tap();
  await page.getByRole('textbox').filter({ visible: true }).first().fill('150');
  // 150 × ₱11.75 is ₱1,762.50. Without the discount, 150 × ₱12.50 is ₱1,875.
  await expect(page.getByTestId('quick-add')).toContainText('₱1,762.50');
  await page.getByTestId('quick-add').tap();
  // These look for the sums anew at each use, so the same two serve for the cart, the order and
  // the way back.
  const discounted = page.getByText('₱1,762.50').filter({ visible: true });
  const full = page.getByText('₱1,875.00').filter({ visible: true });
  await page.getByTestId('shelf-checkout-btn').tap();
  await expect(discounted.first()).toBeVisible();
  await page.getByTestId('checkout-1').tap();
  await expect(page.getByTestId('confirm-order-btn')).toBeVisible();
  await expect(discounted.first()).toBeVisible();

  // The discount ends while the order is open. Nothing is reloaded, so the app has to notice the
  // end by itself.
  await wait(page, sandbox, 1);
  await expect(full.first()).toBeVisible();
  await expect(discounted).toHaveCount(0);
  // The screens below were opened while the discount was still valid. Going back must not bring up
  // their old prices.
  await page.goBack();
  await expect(page.getByTestId('checkout-1')).toBeVisible();
  await expect(full.first()).toBeVisible();
  await page.goBack();
  await expect(card).toContainText('₱12.50');
});

test('an order has the deal that its owner has chosen, or none', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox, 'oliva.sabaysabay');
  // 200 × ₱9.80 and 50 × ₱13.25, less 6%, are ₱2,465.15.
  await fillCart(page, sandbox, { 1100000: 200, 1100010: 50 });
  await page.goto('/?open=OrderHome');
  const deal = page.getByTestId('deal-of-1');
  // The app has chosen the deal itself. The owner has not touched it yet.
  await expect(deal).toContainText('-₱100.00');
  await deal.tap();
  // The deal is already ticked, so this tap takes the tick away. Then "apply" confirms an order
  // without a deal. The same two taps further down choose the deal again.
  await page.getByTestId('toc-promo-check-icon-1').tap();
  await page.getByTestId('super-deals-apply-btn').tap();
  await expect(deal).not.toContainText('₱100');
  const edit = page.getByTestId('edit-cart-1');
  // The exact text with its minus sign finds the line of the discount, not a text that merely
  // mentions ₱100.
  const discount = page.getByText('-₱100.00', { exact: true }).filter({ visible: true });
  await edit.tap();
  // The 6% stays when the deal goes, so the sum is ₱2,365.15 plus ₱100.
  await expect(page.getByText('₱2,465.15', { exact: true }).filter({ visible: true })).toBeVisible();
  await expect(discount).toHaveCount(0);
  await page.goBack();
  await page.getByTestId('cart-checkout-btn').tap();
  // The choice must also reach the order, which names its deal by the code.
  await expect(page.getByText('CART100').filter({ visible: true })).toHaveCount(0);

  await page.goBack();
  await deal.tap();
  await page.getByTestId('toc-promo-check-icon-1').tap();
  await page.getByTestId('super-deals-apply-btn').tap();
  await expect(deal).toContainText('-₱100.00');
  // Check the order once more, because the deal must come back there too and not only in the list
  // of carts.
  await page.getByTestId('cart-checkout-btn').tap();
  await expect(page.getByText('CART100').filter({ visible: true })).toBeVisible();

  await page.goBack();
  await edit.tap();
  // The supplier's own cart follows the choice as well. It had no such line while the deal was
  // off.
  await expect(discount).toBeVisible();
  // With only 60 pieces of this product, the order is too small for the deal.
  await page.getByRole('textbox').last().fill('60');
  await page.goBack();
  await expect(deal).not.toContainText('₱100');
});

test('orders that are placed together lose their promotions when these end', async ({ page, sandbox }) => {
  const morning = tomorrowAt('10:00');
  // The deals must end before midnight, because the delivery days change at midnight.
  const inAnHour = new Date(morning + hour).toISOString().slice(0, 19).replace('T', ' ');
  // Both promotions end at the same moment, the 6% and the ₱100. They are changed before the app
  // starts, so it knows these ends from the beginning.
  await sandbox.update('promotions', '501', { display_end_time: inAnHour });
  await sandbox.update('promotions', '514', { display_end_time: inAnHour });
  await setClocks(page, sandbox, morning);
  await rememberSignIn(page, sandbox, 'oliva.sabaysabay');
  await fillCart(page, sandbox, { 1100000: 200, 1100010: 50 });
  await page.goto('/?open=OrderHome');
  await page.getByTestId('cart-checkout-btn').tap();
  const place = page.getByTestId('confirm-order-btn');
  await expect(place).toBeVisible();
  await expect(page.getByText('₱2,365.15').filter({ visible: true }).first()).toBeVisible();
  // The order is already on the screen when the hour passes, so the app must correct the sum
  // without a new visit.
  await wait(page, sandbox, 1);
  // With both promotions gone, 200 × ₱9.80 and 50 × ₱13.25 cost the full ₱2,622.50.
  await expect(page.getByText('₱2,622.50').filter({ visible: true }).first()).toBeVisible();
  await place.tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  // The amount charged must be the sum that the owner saw at the last press, not the lower one
  // from before.
  expect((await sandbox.orders('oliva.sabaysabay'))[0]?.parcels[0]?.payment.amount).toBe(2622.5);
});

test('an owner chooses a deal on the way to the order, and can come back to that choice', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await fillCart(page, sandbox, { 1100000: 200, 1100010: 50 });
  await page.goto('/?open=OrderHome');
  // These three are used on several screens. Each use searches the page as it is at that moment.
  const apply = page.getByTestId('super-deals-apply-btn');
  const code = page.getByText('CART100').filter({ visible: true });
  const confirm = page.getByTestId('confirm-order-btn');
  // The next screen offers deals only if the app has already received them, so wait for them here.
  await expect(page.getByText(/^Super Deals x/)).toBeVisible();
  await page.getByTestId('checkout-1').tap();
  // The suggested deal is already ticked, so "apply" alone is enough to take it along.
  await apply.tap();
  await expect(confirm).toBeVisible();
  await expect(code).toBeVisible();

  // Going back opens the choice again. Now the tap removes the tick, and "apply" leads to an order
  // without the code.
  await page.goBack();
  await page.getByTestId('toc-promo-check-icon-1').tap();
  await apply.tap();
  await expect(confirm).toBeVisible();
  await expect(code).toHaveCount(0);

  // From the supplier's cart, the back button leads to all carts.
  await page.getByTestId('confirm-order-edit-cart-btn').tap();
  await expect(page.getByTestId('cart-add-items-btn').filter({ visible: true })).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('checkout-1')).toBeVisible();
  // The owner has removed the deal, so the list of carts shows the price without it.
  await expect(page.getByText('₱2,465.15', { exact: true }).filter({ visible: true })).toBeVisible();
  // With the deal removed, the list must not advertise it as applied either.
  await expect(page.getByText(/^Super Deals x/)).toBeHidden();
});

test('an order has the chosen deal, and all its screens show the same total', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  // 200 × ₱9.80 and 50 × ₱13.25, less 6% and a deal of ₱100, are ₱2,365.15.
  await fillCart(page, sandbox, { 1100000: 200, 1100010: 50 });
  // One locator follows the total through all the screens, so a screen that computes it
  // differently fails here.
  const total = page.getByText('₱2,365.15').filter({ visible: true }).first();
  await page.goto('/?open=OrderHome');
  await expect(total).toBeVisible();
  await page.getByTestId('checkout-1').tap();
  await page.getByTestId('super-deals-apply-btn').tap();
  // The deal was in the total before it was confirmed, so "apply" must not take it off a second
  // time.
  await expect(total).toBeVisible();
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('delivery-date-1').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await choosePayment(page, 1);
  await expect(total).toBeVisible();
  await page.getByTestId(confirmId).tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  await expect(total).toBeVisible();
  // The recorded order must name the deal and have the reduced amount. One without the other would
  // not be enough.
  expect((await sandbox.orders())[0]?.parcels[0]).toMatchObject({ deals: ['514'], payment: { amount: 2365.15 } });

  // The store has used its deal of ₱100 off, so the list of deals doesn't show it any more.
  await page.evaluate(() => {
    // The event opens the link inside the running app. A fresh load would hide a list of deals
    // that the app had kept from before the order.
    dispatchEvent(new CustomEvent('storeline:link', { detail: 'storeline://open/vouchers' }));
  });
  // Wait for another deal to show that the list is there. An empty list would also pass the next
  // check.
  await expect(page.getByText('Cashback sa punong cart')).toBeVisible();
  await expect(page.getByText('₱100 off sa order mo').filter({ visible: true })).toHaveCount(0);
});

test('a rule that the goods of two suppliers meet lowers both the sum shown and the sum charged', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  // The goods of the brand Bakita (₱1,120) get 3% off, because the cart also has enough goods of two other brands.
  await fillCart(page, sandbox, { 1102010: 60, 2107001: 1, 1108010: 20 });
  // The screen of the product shows the sum for the brand: ₱1,120 less 3%, which is ₱33.60, are
  // ₱1,086.40.
  await openScreen(page, 'Product', { productTemplateId: '00000000-0000-4000-8000-000000108010' });
  await expect(page.getByText('₱1,086.40').filter({ visible: true })).toBeVisible();
  await page.goto('/?open=OrderHome');
  // The sum for the brand and ₱594 for the other goods of supplier 1. The goods of supplier 2 help
  // to meet the rule but are not part of this order.
  const total = page.getByText('₱1,680.40').filter({ visible: true }).first();
  // Only the cart of supplier 1 is checked out. It must keep the 3%, although the rule needs goods
  // from the other cart.
  await page.getByTestId('checkout-1').tap();
  await expect(total).toBeVisible();
  await page.getByTestId('confirm-order-btn').tap();
  await page.getByTestId('delivery-date-1').tap();
  await page.getByTestId('confirm-delivery-date-btn').tap();
  await choosePayment(page, 1);
  await page.getByTestId(confirmId).tap();
  await expect(page.getByTestId('order-success-track-btn')).toBeVisible();
  await expect(total).toBeVisible();
  // The discount must reach the order too, not only the screens.
  expect((await sandbox.orders())[0]?.parcels[0]?.payment.amount).toBe(1680.4);
});

test('a link to a deal opens it or says that it has ended; one for load opens load', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  const ended = 'Tapos na ang deal na ito.';
  // Each link either opens its deal, which is recognized by its code, or shows the message that
  // the deal has ended.
  for (const [id, says] of [
    ['511', ended],
    ['999', ended],
    // This deal is only for gold stores, so the app tells this store that the deal has ended.
    ['c41d7a52-6b0e-4d38-9f17-2a5be80dc601', ended],
    ['3b1f6c0a-52d7-4e0e-9c1d-0a7be4f0c501', 'WALLET50'],
  ] as const) {
    // Each link loads the app anew, so the message of one case can't still be there in the next.
    await page.goto(`/?link=storeline://open/vouchers?id=${id}`);
    await expect(page.getByText(says)).toBeVisible();
  }

  await page.goto('/?link=storeline://open/vouchers');
  await page.getByTestId('deals-tab-duridu').tap();
  await page.getByText('10% off sa load').tap();
  await page.getByTestId('claim-voucher-btn').tap();
  // This deal is for load, so its button must lead to the screen for load and not to a shelf.
  await expect(page.getByTestId('telco-service-0-huni')).toBeVisible();

  // A deal without a link leads to the goods of its supplier. No deals of other suppliers stand above them.
  await sandbox.update('promotions', '515', { redirection_link: '' });
  await page.goto('/?link=storeline://open/vouchers?id=515');
  await page.getByTestId('claim-voucher-btn').tap();
  await expect(page.getByText('Sodali Cola Soda').filter({ visible: true }).first()).toBeVisible();
  // Exactly one deal stands above the goods. The check of the goods before it makes sure that the
  // shelf has loaded.
  await expect(page.getByText('Sa order na ₱1,200 pataas').filter({ visible: true })).toHaveCount(1);
  await expect(page.getByText('₱100 off sa order mo').filter({ visible: true })).toHaveCount(0);
});

test('early-morning deals open on time while their page is open, even if the phone’s clock is hours off', async ({
  page,
  sandbox,
}) => {
  // The phone's own clock goes on. So leave enough time until seven for a busy machine.
  const morning = tomorrowAt('06:50');
  // Moves the sandbox from now to 06:50 of the next day.
  await sandbox.forward(morning - Date.now());
  // The phone shows 01:50, five hours behind the sandbox. An app that went by the phone's clock
  // alone would open the deals far too late.
  await page.clock.install({ time: morning - 5 * hour });
  await rememberSignIn(page, sandbox);
  await page.goto('/?link=storeline://open/seven_am_deals');
  // The countdown shows that the page has loaded. Only then does a hidden deal mean that it isn't
  // open yet.
  await expect(page.getByText('Magsisimula sa')).toBeVisible();
  const deal = page
    .getByText(/^Gatasa/)
    .filter({ visible: true })
    .first();
  await expect(deal).toBeHidden();
  // 605,000 ms are 10 minutes and 5 seconds, the same step as for the page below. The sandbox
  // reaches 07:00:05 and the phone 02:00:05. The sandbox moves first, so that it is past seven
  // when the timers of the page make the app ask again.
  await sandbox.forward(605_000);
  await page.clock.fastForward('10:05');
  await expect(deal).toBeVisible();
  // The countdown to the start has given way to one for the end, and it must stand there only
  // once.
  await expect(page.getByText('Matatapos sa').filter({ visible: true })).toHaveCount(1);
});

test('early-morning deals are found among other offers, and leave their list when they end', async ({
  page,
  sandbox,
}) => {
  // The deals end at 9, so ten minutes are left.
  await setClocks(page, sandbox, tomorrowAt('08:50'));
  await rememberSignIn(page, sandbox);
  // Opens the list of ordinary offers, where the early-morning deals stand among others.
  const superDeals = { source: 'super_deals', customListName: 'Super Deals', title: 'Super Deals' };
  await openScreen(page, 'ProductCatalog', superDeals);
  const tile = page.getByRole('button', { name: /^Gatasa/ }).first();
  const note = page.getByText('Mga presyong hanggang 9 AM lang').filter({ visible: true });
  await tile.tap();
  await expect(note).toBeVisible();
  // The note belongs to the early-morning deals, so it must not stay behind on the list. After
  // that, the tile has to work a second time.
  await page.goBack();
  await expect(note).toHaveCount(0);
  await tile.tap();
  const deals = page.getByText(/^Gatasa/).filter({ visible: true });
  await expect(deals.first()).toBeVisible();
  await expect(page.getByText('Matatapos sa').filter({ visible: true })).toHaveCount(1);
  // Both clocks go from 08:50 to 09:00:05, just past the end of the deals, while their page is
  // open.
  await sandbox.forward(605_000);
  await page.clock.fastForward('10:05');
  await expect(deals).toHaveCount(0);
  await expect(note).toHaveCount(0);
  // An empty list is not enough. The page must announce the next deals, and the countdown to the
  // end must be gone.
  await expect(page.getByText('Susunod na 7 AM Deals')).toBeVisible();
  await expect(page.getByText('Matatapos sa').filter({ visible: true })).toHaveCount(0);
});

test('a question comes before the first early-morning deal of a day, and not before the next', async ({
  page,
  sandbox,
}) => {
  // 07:30 is within the hours of the deals, which open at 7 and end at 9.
  await setClocks(page, sandbox, tomorrowAt('07:30'));
  await rememberSignIn(page, sandbox);
  await page.goto('/?link=storeline://open/seven_am_deals');
  const cards = page.getByRole('button', { name: 'Idagdag' }).filter({ visible: true });
  // Takes the first card that can still be added. The quick add has to come to rest before its
  // buttons are pressed.
  const addOne = async () => {
    await cards.first().tap();
    await comeToRest(page);
    await page.getByTestId('quick-add-plus-0').tap();
    await page.getByTestId('quick-add').tap();
  };
  const question = page.getByTestId('morning-question');
  await addOne();
  // The question holds up the first product. After the answer, the product must get into the cart
  // without another press.
  await question.getByText('Malakas').tap();
  await expect(question).toHaveCount(0);
  const added = page.getByText('1 can sa cart').filter({ visible: true });
  await expect(added).toHaveCount(1);
  // Nobody answers a question this time. If one held up the goods, the count below would stay at
  // 1.
  await addOne();
  // Two cards with 1 can each mean that the second round took another product. The same product
  // again would have 2 cans on one card.
  await expect(added).toHaveCount(2);
});

// The two stores check out in different ways: one supplier by supplier, the other all carts at
// once. Both ways must cope with a lost answer.
for (const [owner, checkout] of [
  ['rosa.sarisari', 'checkout-1'],
  ['oliva.sabaysabay', 'cart-checkout-btn'],
] as const) {
  test(`an order of ${owner} has its deal though the answer about deals got lost, or says that it is missing`, async ({
    page,
    sandbox,
  }) => {
    await startSignedIn(page, sandbox, owner);
    await fillCart(page, sandbox, { 1100000: 200, 1100010: 50 });
    // The number is high enough to outlast the app's own repeated requests, so the deals stay
    // missing until the owner tries again.
    await sandbox.trouble('getSuggestionBlock', 'serverError', { times: 99 });
    await page.goto('/?open=OrderHome');
    await page.getByTestId(checkout).tap();
    const missing = page.getByText('Hindi makuha ang mga deal mo.');
    await expect(missing).toBeVisible();
    // Missing deals must not block the order. The owner may go on without them.
    await expect(page.getByTestId('confirm-order-btn')).toBeEnabled();
    await tryAgain(page, sandbox);
    await expect(missing).toBeHidden();
    // After the new try, the sum has both the 6% and the ₱100 off.
    await expect(page.getByText('₱2,365.15').filter({ visible: true }).first()).toBeVisible();

    // Now the request succeeds but its answer is empty. This is another way to lose the deals, and
    // here the app must recover without showing the message.
    await sandbox.trouble('getSuggestionBlock', 'nullAnswer');
    await page.goto('/?open=OrderHome');
    await page.getByTestId(checkout).tap();
    // Only the checkout of a single supplier stops at the choice of deals. The joint checkout goes
    // straight to the order.
    if (owner === 'rosa.sarisari') await page.getByTestId('super-deals-apply-btn').tap();
    await expect(page.getByText('CART100').filter({ visible: true })).toBeVisible();
    await expect(missing).toBeHidden();
  });
}
