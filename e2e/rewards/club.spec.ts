/*
 * Covers the club's promos, promo codes, invitations and rewards, mostly with an answer that gets
 * lost or comes late. The pattern repeats: the test sets a fault, taps, tries again, and then
 * counts coins, vouchers, codes or requests to see that the second try hasn't given anything
 * twice. givePromo expects the home of the club on the screen, so the first test goes back there
 * before each new promo.
 */
import type { Page } from '@playwright/test';
import { fillCart } from '../support/fillCart';
import { comeToRest } from '../support/lookFirst';
import { pressDigits } from '../support/signIn';
import { enterAddress, newNumber } from '../support/signUp';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const openClub = async (page: Page) => page.goto('/?link=storeline://open/mirabo');

/** Goes from the home of the club to the promos of a customer, and redeems one of them. */
const givePromo = async (page: Page, promo: string) => {
  await page.getByTestId('mirabo-home-mobile-number-txt-input').fill('0918 555 0100');
  await page.getByTestId('mirabo-home-continue-btn').tap();
  await page.getByRole('radio', { name: promo }).tap();
  await page.getByTestId('mirabo-coupon-selection-redeem-promos-btn').tap();
};

test('a store joins the club, and each promo that it gives counts once', async ({ page, sandbox }) => {
  // The 100 coins are the base for the sum of 138 that is checked further down.
  await sandbox.changeStore('rosa.sarisari', { orderCount: 0, coins: 100, promoLimit: 130 });
  await startSignedIn(page, sandbox);
  await openClub(page);
  await page.getByTestId('mirabo-how-it-works-btn').tap();
  // Two quick taps must still register the store once, which the count of requests below confirms.
  await page.getByTestId('mirabo-get-started-btn').dblclick();
  await givePromo(page, '₱30 off');
  await expect(page.getByTestId('mirabo-redemption-discount-title')).toContainText('₱30');
  expect(await sandbox.requests('register_to_mirabo')).toHaveLength(1);

  // A store can give each customer promos for ₱50 in a month. This customer has already got ₱30.
  await page.goBack();
  // ₱30 and ₱25 would make ₱55, above the ₱50 for a month. The message names what is left, 50 - 30
  // = ₱20, and this promo isn't given.
  await givePromo(page, '₱25 off');
  await expect(page.getByText('₱20 na lang para sa suking ito')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).tap();
  await expect(page.getByText('₱20 na lang para sa suking ito')).toBeHidden();
  await page.goBack();

  // With ₱8 the customer comes to ₱38, which is within the limit. The service counts the promo
  // although its answer is lost, so the try after it must lead to that same promo.
  await sandbox.trouble('redeem_coupon', 'answerLost');
  await givePromo(page, '₱8 off');
  await page.getByTestId('mirabo-failed-redemption-try-again-btn').tap();
  await expect(page.getByTestId('mirabo-redemption-discount-title')).toContainText('₱8');
  // 100 + 30 + 8 = 138. If the second try had counted as well, it would be 146.
  expect((await sandbox.store()).coins).toBe(138);
  await page.getByTestId('mirabo-redemption-close-btn').tap();
  await page.goBack();
  await page.getByTestId('bottom-nav-bar-pay').tap();
  // The sum can stand in the page more than once, also on a screen that is hidden, so the check
  // takes one that can be seen.
  await expect(page.getByText('₱138').filter({ visible: true }).first()).toBeVisible();
});

test('a promo code gives one voucher, which lowers the price of the next order', async ({ page, sandbox }) => {
  await sandbox.changeStore('oliva.sabaysabay', { promoLimit: 30 });
  await startSignedIn(page, sandbox, 'oliva.sabaysabay', { SHOW_MIRABO_UPDATE: 'false' });
  await openClub(page);
  await page.getByTestId('mirabo-home-scan-qr-btn').tap();
  await page.getByTestId('universal-qr-scanner-footer-button').tap();
  await page.getByTestId('what-can-be-scanned-promo-btn').tap();
  await page.getByTestId('mirabo-enter-promo-code-input-field').fill('ABCD1234');
  await page.getByTestId('mirabo-enter-promo-code-redeem-promo-btn').tap();
  // Set before the double tap, so that the first request to redeem is the one without an answer.
  // The owner then goes back to the same step and confirms again.
  await sandbox.trouble('redeem_external_voucher', 'answerLost');
  await page.getByTestId('mirabo-confirm-redemption-confirm-redemption-btn').dblclick();
  await page.getByTestId('mirabo-redemption-status-primary-btn').tap();
  await page.getByTestId('mirabo-confirm-redemption-confirm-redemption-btn').tap();
  await expect(page.getByText('Ibigay na ang discount sa suki mo')).toBeVisible();
  await page.getByTestId('mirabo-redemption-status-secondary-btn').tap();
  await page.getByTestId('mirabo-vouchers').tap();
  // Exactly one voucher may be there after the double tap and the second try.
  await expect(page.getByText('₱25 off mula sa Mirabo')).toHaveCount(1);

  await fillCart(page, sandbox, { 1100000: 60 });
  await page.goto('/?open=OrderHome');
  await expect(page.getByTestId('deal-of-1')).toContainText('-₱25.00');
});

test('a customer who opens a store’s link signs up with its code', async ({ page, context, browser, sandbox }) => {
  // The app writes the link to the clipboard and the test reads it there. The browser allows
  // neither without these permissions in place.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await startSignedIn(page, sandbox);
  await page.getByTestId('bottom-nav-bar-account').tap();
  await page.getByText('Mag-imbita ng ibang may tindahan').tap();
  await page.getByTestId('tell-a-friend-terms-accept-btn').tap();
  await page.getByTestId('tell-a-friend-copy-btn').tap();
  await expect(page.getByText('Nakopya na ang link')).toBeVisible();
  const link = await page.evaluate(() => navigator.clipboard.readText());

  // A new context has storage of its own, as another phone would. Only the cookies are taken over
  // from the first one.
  const friend = await browser.newContext();
  await friend.addCookies(await context.cookies());
  const phone = await friend.newPage();
  await phone.goto(link);
  await phone.getByRole('button').tap();
  await expect(phone.getByText('Referrer Code Saved')).toBeVisible();
  await enterAddress(phone, friend, { latitude: 14.7581, longitude: 120.9482 });
  await phone.getByTestId('otp-button').tap();
  await expect(phone.getByTestId('sign-up-otp-0')).toBeVisible();
  await pressDigits(phone, await sandbox.lastCode(newNumber));
  // Once the field for the code is gone, the sign-up has gone on. The requests are read only after
  // that.
  await expect(phone.getByTestId('sign-up-otp-0')).toBeHidden();
  // The friend has never typed this code. It can only have come with the link.
  expect((await sandbox.requests('enroll_store'))[0]?.fields).toMatchObject({ referrerCode: 'SULIT-70011' });
  await friend.close();
});

test('a reward gives one code, which can be read again', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?link=storeline://open/rewards');
  await page.getByTestId('reward-item-btn').tap();
  await sandbox.trouble('transactions', 'answerLost');
  await page.getByTestId('redeem-reward-btn').tap();
  await page.getByTestId('redeem-reward-yes-btn').tap();
  await page.getByTestId('redeem-reward-try-again-btn').tap();
  const code = await page.getByTestId('redeem-reward-code').innerText();
  await page.getByRole('button', { name: 'Bumalik' }).tap();
  await page.getByText('Tingnan', { exact: true }).tap();
  await expect(page.getByTestId('redeem-reward-code')).toHaveText(code);
  // Two requests went out, the first without an answer, and the code read again from the list is
  // still the one shown after the second.
  expect(await sandbox.requests('transactions')).toHaveLength(2);
});

test('an owner who has opened another screen while the club was loading stays there', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await page.getByTestId('bottom-nav-bar-services').tap();
  // The wait is longer than the steps that follow, so the club is still loading when the owner
  // opens the history. endTrouble cuts the wait short at a moment that the test chooses.
  await sandbox.trouble('isMiraboRegistered', 'slow', { wait: 60_000 });
  await page.getByText('Mirabo Promos').tap();
  await page.getByTestId('services-history').tap();
  const history = page.getByText('Mga serbisyo', { exact: true }).filter({ visible: true });
  await expect(history).toBeVisible();
  await sandbox.endTrouble();
  // The late answer needs time to do its harm. Without this pause the checks below would pass
  // before the app could have switched to the club.
  await comeToRest(page, { isPatient: true });
  await expect(history).toBeVisible();
  await expect(page.getByText('May bago sa Mirabo')).toBeHidden();
});
