import type { Page } from '@playwright/test';
import { giveCamera } from '../support/camera';
import { takeHandedOver } from '../support/handedOver';
import { comeToRest } from '../support/lookFirst';
import { openScreen } from '../support/openScreen';
import { pressKeys } from '../support/pressKeys';
import { payTwice } from '../support/pressTwice';
import type { Sandbox } from '../support/sandbox';
import {
  amountField,
  choosePartner,
  fill,
  mobileField,
  nameField,
  openRemittancePayment,
  shown,
  tap,
} from '../support/sendMoney';
import { signOut } from '../support/signOut';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

const rosa = 'rosa.sarisari';
const coinsOf = async (sandbox: Sandbox) => (await sandbox.store(rosa)).coins;

/** The first names and the phone numbers of the sender and the receiver, as the forms store them. */
const people = ['Maximina', 'Arnelito', '9175550188', '9185550177'];

/** Finds the picture in the element with this id. `canBeRead` checks whether the phone still has the picture. */
const pictureIn = async (page: Page, place: string) => {
  const address = await shown(page, place).locator('img').getAttribute('src');
  return { canBeRead: () => page.evaluate((src) => fetch(src!).then(Boolean, () => false), address) };
};

const followLinkTo = async (page: Page, partner: string) => {
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('storeline:link', { detail: 'storeline://open/remittance' })),
  );
  await tap(page, 'remittance-send');
  await page.getByText(partner, { exact: true }).filter({ visible: true }).tap();
};

const sign = async (page: Page, group = 'signature') => {
  await tap(page, `remittance-group-${group}`);
  await tap(page, `remittance-part-${group}`);
  await tap(page, 'remittance-signature-box');
  await page.getByTestId('signature-pad').tap();
  await tap(page, 'signature-continue-btn');
};

const searches = /activity\?/;
/** Lets all searches for a sale find nothing until `page.unroute(searches)`, as if the service hadn't saved the sale yet. */
const answerWithoutSale = (page: Page) =>
  page.route(searches, (route) => route.fulfill({ json: { success: true, data: { data: null } } }));

const expectDone = (page: Page) => expect(page.getByTestId('remittance-status-title')).toHaveText('Tapos na!');

/** Expects this number of remittances, each with a reference of its own, in the requests and in the activities. */
const expectSent = async (page: Page, sandbox: Sandbox, count: number) => {
  expect(new Set((await sandbox.requests('POST send')).map(({ fields }) => fields.c_order_id)).size).toBe(count);
  await page.goto('/?open=ActivitiesDashboard');
  await expect(page.getByRole('button', { name: /^Padala Agad/ })).toHaveCount(count);
};

test('money is sent once for the sum that was shown, and nothing is left of the customer’s pictures', async ({
  page,
  sandbox,
}) => {
  await sandbox.change({ settings: { MOENGAGE_APP_ID: 'app', INVOKE_FACEBOOK: true } });
  await sandbox.changeStore(rosa, { coins: 2000 });
  await giveCamera(page);
  await startSignedIn(page, sandbox);
  await choosePartner(page, 'Sulong Remittance Center');

  await tap(page, 'remittance-group-sender');
  const birthday = { 'remittance-text-kaarawan': '19900612' };
  await fill(page, 'part-details', { [nameField]: 'Maximina Cruz', [mobileField]: '0917 555 0188', ...birthday });
  const address = { 'remittance-text-bahay-at-kalye': '12 Rizal', 'remittance-text-bayan-o-lungsod': 'Marilao' };
  await fill(page, 'part-address', address);
  await tap(page, 'remittance-parts-continue-btn');

  await fill(page, 'group-transfer', { [amountField]: '1000' });

  await tap(page, 'remittance-group-receiver');
  await fill(page, 'part-details', { [nameField]: 'Arnelito Macaraeg', [mobileField]: '0918 555 0177' });
  await tap(page, 'remittance-part-address');
  await page.getByRole('checkbox', { name: 'Kapareho ng nagpapadala' }).tap();
  await expect(shown(page, 'remittance-text-bayan-o-lungsod')).toHaveValue('Marilao');
  await tap(page, /remittance-spinner-rehiyon/);
  await page.getByText('Visayas').tap();
  // The fees are ₱15 for the partner, ₱20 for the region and ₱1 for the message.
  await expect(page.getByText('Kabuuan: ₱1,036.00')).toBeVisible();
  await tap(page, 'remittance-form-save-btn');
  await tap(page, 'remittance-parts-continue-btn');

  await sign(page);
  await tap(page, 'remittance-signature-save-btn');
  await tap(page, 'remittance-parts-continue-btn');

  await tap(page, 'remittance-group-user_id');
  await tap(page, 'remittance-part-user_id');
  await shown(page, 'remittance-text-id-number').fill('N01-22-333');
  for (const side of ['front', 'back']) {
    await tap(page, `remittance-id-${side}`);
    await expect(page.locator('video')).toHaveJSProperty('readyState', 4);
    await tap(page, 'camera-screen-capture-btn');
    await expect(shown(page, `remittance-id-${side}`).locator('img')).toBeVisible();
  }
  await tap(page, 'remittance-id-save-btn');
  await tap(page, 'remittance-parts-continue-btn');
  await tap(page, 'remittance-groups-continue-btn');

  const photo = await pictureIn(page, 'remittance-validate-frontid');
  expect(await photo.canBeRead()).toBe(true);
  await tap(page, 'remittance-validate-continue-btn');
  await expect(page.getByText('Magbayad ng ₱1,036.00')).toBeVisible();
  await tap(page, 'remittance-confirm-btn');
  const sum = page.getByText('₱1,036.00').filter({ visible: true }).first();
  await expect(sum).toBeVisible();

  // A link leads to another remittance, but the owner goes back to this one.
  await followLinkTo(page, 'Padala Agad');
  await expect(shown(page, 'remittance-group-transfer')).toBeVisible();
  for (let screen = 0; screen < 4; screen++) await page.goBack();
  await expect(sum).toBeVisible();
  await payTwice(page);
  await expectDone(page);
  const end = page.getByTestId('remittance-status');
  await expect(end).toContainText('Singilin sa customer₱1,036.00');
  await expect(end).toContainText('Maximina Cruz\n0917 555 0188');
  await expect(end).toContainText('Processing fee₱35.00');
  await expect(end).not.toContainText('1990');

  expect(await coinsOf(sandbox)).toBe(964);
  const requests = await sandbox.requests('POST send');
  expect(requests).toHaveLength(1);
  const pictures = ['signature_image', 'sender_id_image1', 'sender_id_image2'];
  expect(Object.keys(requests[0]!.fields)).toEqual(expect.arrayContaining(pictures));
  await tap(page, 'remittance-status-btn');
  await expect.poll(photo.canBeRead).toBe(false);

  const told = (await takeHandedOver(page)).join();
  expect(told).toContain('enter_remittance_fields');
  const entered = [...people, '1990-06-12', 'Rizal', 'Marilao', 'N01-22-333', 'blob:'];
  expect(entered.filter((entry) => told.includes(entry))).toEqual([]);

  const signNext = async () => {
    await sign(page);
    const signature = await pictureIn(page, 'remittance-signature-box');
    expect(await signature.canBeRead()).toBe(true);
    return signature;
  };
  // The app must delete the signature of an unpaid remittance if the owner begins another one, goes back or signs out.
  await choosePartner(page, 'Sulong Remittance Center');
  const replaced = await signNext();
  await followLinkTo(page, 'Sulong Remittance Center');
  await expect.poll(replaced.canBeRead).toBe(false);
  const givenUp = await signNext();
  for (let screen = 0; screen < 3; screen++) await page.goBack();
  await expect.poll(givenUp.canBeRead).toBe(false);
  await page.getByText('Sulong Remittance Center', { exact: true }).filter({ visible: true }).tap();
  const unpaid = await signNext();
  await signOut(page);
  await expect.poll(unpaid.canBeRead).toBe(false);
});

test('money is sent once, and the owner is told the result after a reload, a lost answer or an approval', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { coins: 10_000 });
  await startSignedIn(page, sandbox);
  // If the app asks whether to pay once more, the owner always agrees.
  await page.addLocatorHandler(page.getByRole('button', { name: 'Magbayad ulit' }), (again) => again.click());
  await openRemittancePayment(page, '500');
  await sandbox.trouble('POST send', 'answerLost');
  await sandbox.trouble('GET activity', 'slow', { wait: 20_000 });
  await payTwice(page);
  await expect.poll(async () => (await sandbox.requests('GET activity')).length).toBe(1);
  // The phone remembers the payment, but not the names and numbers of the customers.
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  expect(['Padala Agad', ...people].filter((entry) => kept.includes(entry))).toEqual(['Padala Agad']);
  await page.reload();
  await expect(page.getByText('Natuloy ang Padala Agad')).toBeVisible();
  expect(await coinsOf(sandbox)).toBe(9484);

  await openRemittancePayment(page, '500');
  await sandbox.trouble('POST send', 'answerLost');
  await payTwice(page);
  await expectDone(page);
  expect(await coinsOf(sandbox)).toBe(8968);
  await tap(page, 'remittance-status-btn');

  await openRemittancePayment(page, '5000');
  await payTwice(page);
  await page.getByTestId('mpin-button').tap();
  await pressKeys(page, 'transaction-mpin-key-', '2580');
  await expectDone(page);
  expect(await coinsOf(sandbox)).toBe(3892);
  expect(await sandbox.requests('POST send')).toHaveLength(3);
  await expectSent(page, sandbox, 3);
});

test('if the app can’t tell whether money was sent, the next attempt doesn’t send it twice', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { coins: 10_000 });
  await startSignedIn(page, sandbox);
  // If the app asks whether to pay once more, the owner always agrees.
  await page.addLocatorHandler(page.getByRole('button', { name: 'Magbayad ulit' }), (again) => again.click());
  // Both attempts must send the same reference, or the store could pay twice.
  for (const [trouble, coins] of [
    ['serverError', 9484],
    ['answerLost', 8968],
  ] as const) {
    await openRemittancePayment(page, '500');
    await sandbox.trouble('POST send', trouble);
    await answerWithoutSale(page);
    await payTwice(page);
    await expect(page.getByTestId('remittance-status-title')).toHaveText('Hindi pa sigurado');
    await page.getByText('Subukan ulit').tap();
    await tap(page, 'remittance-confirm-btn');
    await payTwice(page);
    await expectDone(page);
    await page.unroute(searches);
    expect(await coinsOf(sandbox)).toBe(coins);
  }
  await expectSent(page, sandbox, 2);
});

test('while one remittance is unclear, the next customer can send the same sum, and the first is not sent again', async ({
  page,
  sandbox,
}) => {
  await sandbox.changeStore(rosa, { coins: 10_000 });
  await startSignedIn(page, sandbox);
  await sandbox.trouble('POST send', 'answerLost');
  await sandbox.trouble('GET activity', 'serverError', { times: 100 });
  const send = async (receiver: string, title: string) => {
    await openRemittancePayment(page, '1000', receiver);
    await payTwice(page);
    await expect(page.getByTestId('remittance-status-title')).toHaveText(title);
    await tap(page, 'remittance-status-btn');
    return coinsOf(sandbox);
  };
  expect(await send('0918 555 0177', 'Hindi pa sigurado')).toBe(8984);
  expect(await send('0918 555 0178', 'Tapos na!')).toBe(7968);
  expect(await send('0918 555 0177', 'Walang bagong ipinadala')).toBe(7968);
});

test('if a fee has changed, the remittance is refused once and sent with the new fee', async ({ page, sandbox }) => {
  await sandbox.changeStore(rosa, { coins: 2000 });
  await startSignedIn(page, sandbox);
  const fees = /processing_fee/;
  await page.route(fees, async (route) => {
    const answer = await (await route.fetch()).text();
    await route.fulfill({ body: answer.replace(/(?<="processing_fee":"?)15/, '10') });
  });
  await openRemittancePayment(page, '1000');
  await expect(shown(page, 'payment-details-pay-btn')).toHaveText('Magbayad ng ₱1,011.00');
  await tap(page, 'payment-details-pay-btn');
  await expect(page.getByText('Nagbago ang processing fee.')).toBeVisible();
  await page.unroute(fees);
  await tap(page, 'remittance-status-change-btn');
  await expect(shown(page, 'remittance-confirm-btn')).toContainText('₱1,016.00');
  await tap(page, 'remittance-confirm-btn');
  await tap(page, 'payment-details-pay-btn');
  await expectDone(page);
  expect(await coinsOf(sandbox)).toBe(984);
});

test('a fee is shown only for its own entries, and without a fee nothing can be sent', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await choosePartner(page, 'Padala Agad');
  await tap(page, 'remittance-group-transfer');
  const amount = shown(page, amountField);
  const save = shown(page, 'remittance-form-save-btn');
  await sandbox.trouble('GET processing_fee', 'slow', { wait: 60_000 });
  await amount.fill('1000');
  await expect.poll(async () => (await sandbox.requests('GET processing_fee')).length).toBe(1);
  await sandbox.trouble('GET processing_fee', 'serverError');
  await amount.fill('2000');
  await expect(page.getByText('Hindi makuha ang processing fee.')).toBeVisible();
  await sandbox.endTrouble();
  await comeToRest(page);
  await expect(page.getByText('₱1,016.00')).toBeHidden();
  await expect(save).toBeDisabled();
  await page.getByTestId('load-again-btn').tap();
  await expect(page.getByText('Kabuuan: ₱2,031.00')).toBeVisible();
  await expect(save).toBeEnabled();
});

test('money is paid out once for its code; after a used code, all other entries are still there', async ({
  page,
  sandbox,
}) => {
  const enterCode = async (code: string) => {
    await shown(page, 'remittance-code-input').fill(code);
    await tap(page, 'remittance-code-continue-btn');
  };
  const fillForms = async () => {
    await fill(page, 'group-r_receiver', { [nameField]: 'Arnelito Macaraeg', [mobileField]: '0918 555 0177' });
    await fill(page, 'group-r_transfer', { [amountField]: '1500' });
  };
  const payOut = async () => {
    await tap(page, 'remittance-groups-continue-btn');
    await tap(page, 'remittance-confirm-btn');
  };
  await sandbox.changeStore(rosa, { coins: 100 });
  await startSignedIn(page, sandbox);
  await choosePartner(page, 'Padala Agad', 'receive');
  await enterCode('CXK-1002-2027');
  await fillForms();
  await payOut();
  await expect(page.getByText('Nakuha na ang padalang ito.')).toBeVisible();

  await tap(page, 'remittance-status-change-btn');
  await tap(page, 'remittance-confirm-header-arrow-left-btn');
  await tap(page, 'remittance-groups-header-arrow-left-btn');
  await enterCode('CXK-1001-2027');
  await sandbox.trouble('POST receive', 'answerLost');
  await answerWithoutSale(page);
  await payOut();
  await page.getByText('Subukan ulit').tap();
  await tap(page, 'remittance-confirm-btn');
  await expectDone(page);
  await page.unroute(searches);
  await expect(page.getByText('Natuloy na ito kanina')).toBeHidden();
  await expect(page.getByTestId('remittance-status')).toContainText('Ibigay sa customer₱1,500.00');
  expect(await coinsOf(sandbox)).toBe(1600);

  // If the owner enters the code again, the app says how much the customer gets.
  await tap(page, 'remittance-status-btn');
  await choosePartner(page, 'Padala Agad', 'receive');
  await enterCode('CXK-1001-2027');
  await fillForms();
  await payOut();
  await expect(page.getByRole('dialog')).toContainText('Nabayaran mo na ito kanina₱1,500.00');
});

test('if the end of a payout isn’t known, the dialog tells by itself when the customer gets the cash', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await choosePartner(page, 'Padala Agad', 'receive');
  await shown(page, 'remittance-code-input').fill('CXK-1001-2027');
  await tap(page, 'remittance-code-continue-btn');
  await fill(page, 'group-r_receiver', { [nameField]: 'Arnelito Macaraeg', [mobileField]: '0918 555 0177' });
  await fill(page, 'group-r_transfer', { [amountField]: '1500' });
  await sandbox.trouble('POST receive', 'answerLost');
  await answerWithoutSale(page);
  await tap(page, 'remittance-groups-continue-btn');
  await tap(page, 'remittance-confirm-btn');
  const end = page.getByTestId('remittance-status');
  await expect(end).toContainText('Huwag munang magbigay ng pera.');
  await page.unroute(searches);
  await expect(end).toContainText('Ibigay sa customer₱1,500.00');
  expect(await sandbox.requests('POST receive')).toHaveLength(1);
  // The owner has read it, so the next start doesn't tell it again.
  await page.waitForTimeout(1500);
  await page.goto('/');
  await page.waitForTimeout(5000);
  await expect(page.getByTestId('toast')).toBeHidden();
});

test('after the owner has corrected the code, the customer’s signature is still there', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await choosePartner(page, 'Sulong Remittance Center', 'receive');
  await shown(page, 'remittance-code-input').fill('CXK-1');
  await tap(page, 'remittance-code-continue-btn');
  await sign(page, 'r_signature');
  const signature = await pictureIn(page, 'remittance-signature-box');
  await tap(page, 'remittance-signature-save-btn');
  await tap(page, 'remittance-parts-continue-btn');
  await tap(page, 'remittance-groups-header-arrow-left-btn');
  await shown(page, 'remittance-code-input').fill('CXK-2');
  await tap(page, 'remittance-code-continue-btn');
  await expect(shown(page, 'remittance-group-r_signature')).toBeVisible();
  expect(await signature.canBeRead()).toBe(true);
});

test('a promo for load does not lower the price of the next remittance', async ({ page, sandbox }) => {
  await sandbox.changeStore(rosa, { coins: 2000 });
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'LoadStack', { serviceData: { eServiceType: 'telco', category: 'TELCO' } });
  await page.getByTestId(/-service-\d-huni$/).tap();
  await page.getByPlaceholder('917 123 4567').fill('0917 123 4567');
  await page.getByTestId('load-number-continue-btn').tap();
  await page.getByTestId('load-product-5').tap();
  await page.getByText('10% off sa load').tap();
  await page.getByText('Tama, magpatuloy').tap();
  await expect(page.getByText('₱90.00').filter({ visible: true }).first()).toBeVisible();

  await openRemittancePayment(page, '1000');
  await payTwice(page);
  await expectDone(page);
  expect(await coinsOf(sandbox)).toBe(984);
});
