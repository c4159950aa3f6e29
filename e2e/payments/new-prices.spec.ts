import type { Page } from '@playwright/test';
import { fillBill } from '../support/fillBill';
import { fillCart } from '../support/fillCart';
import { openScreen } from '../support/openScreen';
import { choosePayment, confirmId, openWaysToPay } from '../support/orderPayment';
import { pressKeys } from '../support/pressKeys';
import type { Sandbox } from '../support/sandbox';
import { enterLoadNumber, openLoadPayment } from '../support/sellLoad';
import { fillRemittance, tap } from '../support/sendMoney';
import { rememberSignIn, startSignedIn } from '../support/startSignedIn';
import { expect, test } from '../support/test';

interface Way {
  username?: string;
  /** Opens the last page before the one with the price. After that, the test changes the price. */
  lead: (page: Page, sandbox: Sandbox) => Promise<unknown>;
  price: [name: string, fields: object];
  /** Opens the page on which the owner confirms the price. */
  goOn: (page: Page) => Promise<unknown>;
  /** A text on the page where the owner confirms the price. */
  shows: string;
  button: string;
  /** How many coins or how much credit the payment takes. */
  taken: number;
  /**
   * If this is set, the test changes the price again just before the owner pays. The app must then show the new price.
   * `taken` is the final sum, and `told` is a text that the owner sees at the end.
   */
  late?: { price: object; taken: number; told: string };
}

const payId = 'payment-details-pay-btn';
const withoutPromo = (page: Page) => page.getByText('Magpatuloy nang walang promo').tap();
const agree = (page: Page) => page.getByText('Tama, magpatuloy').tap();
const start = (page: Page, sandbox: Sandbox) => startSignedIn(page, sandbox);
const openOrder = (page: Page, sandbox: Sandbox) => openWaysToPay(page, sandbox, { '1101000': 90 });

const inTwoParts = { credit_type_id: 2, number_of_installments: 2, billing_period: 'MONTHLY' };

/** Finds a supplier by its code, and chooses how to pay it ₱500. */
const openSupplier = (option: number) => async (page: Page, sandbox: Sandbox) => {
  await start(page, sandbox);
  await openScreen(page, 'ScanQRCode', { qrUseCase: 'SCAN_TO_PAY' });
  await page.getByText('Ilagay ang supplier code').tap();
  await page.getByTestId('-enter-code-field').tap();
  await pressKeys(page, '-enter-code-key-', '20100001');
  await page.getByTestId('-enter-promo-code-redeem-promo-btn').tap();
  await pressKeys(page, 'enter-amount-', '500');
  await page.getByTestId('enter-amount-proceed-btn').last().tap();
  await page.getByTestId(`payment-option-${option}`).tap();
};

const openTopUps = async (page: Page, sandbox: Sandbox) => {
  await start(page, sandbox);
  await page.goto('/?open=BrivoWalletTopupMethods');
};

const ways: Record<string, Way> = {
  load: {
    lead: async (page, sandbox) => {
      await start(page, sandbox);
      await page.getByText('Load', { exact: true }).filter({ visible: true }).last().tap();
      await page.getByTestId('telco-service-0-huni').tap();
      await enterLoadNumber(page);
      await page.getByTestId('load-product-0').tap();
      await withoutPromo(page);
    },
    price: ['load-100', { face_value: 52, rebates: {} }],
    goOn: agree,
    shows: 'Magbayad ng ₱52.00',
    button: payId,
    taken: 52,
  },
  'a code for WiFi': {
    lead: async (page, sandbox) => {
      await start(page, sandbox);
      await openScreen(page, 'LoadStack', { serviceData: { eServiceType: 'digital', category: '' } });
      await page.getByText('Konekta WiFi').tap();
      await enterLoadNumber(page);
      await page.getByTestId('load-product-0').tap();
    },
    price: ['digital-D1-50', { price: 55 }],
    goOn: agree,
    shows: 'Magbayad ng ₱55.00',
    button: payId,
    taken: 55,
  },
  'a load on credit': {
    lead: async (page, sandbox) => {
      await start(page, sandbox);
      await openLoadPayment(page);
    },
    price: ['credit-3', { credit_interest: 8 }],
    goOn: (page) => page.getByTestId('payment-option-2').tap(),
    shows: 'Magbayad ng ₱54.00',
    button: payId,
    // The store gets ₱0.50 back.
    taken: 53.5,
    late: { price: { credit_interest: 12 }, taken: 55.5, told: '₱56.00' },
  },
  'a bill': {
    lead: async (page, sandbox) => {
      await start(page, sandbox);
      await fillBill(page, '500');
      await sandbox.changePrice('sms', { cost: 2 });
    },
    price: ['biller-3', { pass_on_cost: '15.00' }],
    goOn: async (page) => {
      await agree(page);
      await withoutPromo(page);
    },
    shows: 'Magbayad ng ₱517.00',
    button: payId,
    taken: 517,
  },
  'a bill in installments, with a coupon': {
    lead: async (page, sandbox) => {
      await sandbox.changePrice('credit-3', inTwoParts);
      await start(page, sandbox);
      await fillBill(page, '450.50');
      await agree(page);
      await page.getByTestId('coupon-bills10').tap();
      await page.getByText('Ledra Hulugan').tap();
    },
    price: ['credit-3', { ...inTwoParts, credit_interest: 10 }],
    goOn: (page) => page.getByTestId(payId).tap(),
    // ₱450.50 for the bill, 10% of this for the credit, ₱11 for the other fees, less ₱10 by the coupon
    shows: 'Magbayad ng ₱496.55',
    button: 'use-installment-btn',
    taken: 496.55,
  },
  'money that is sent': {
    lead: async (page, sandbox) => {
      await start(page, sandbox);
      await fillRemittance(page, '1000');
      await tap(page, 'remittance-groups-continue-btn');
    },
    price: ['remittance-1', { smsCharge: 2 }],
    goOn: (page) => tap(page, 'remittance-confirm-btn'),
    shows: 'Magbayad ng ₱1,017.00',
    button: payId,
    taken: 1017,
    late: { price: { smsCharge: 5 }, taken: 1020, told: 'Tapos na!' },
  },
  'an order on credit': {
    lead: async (page, sandbox) => {
      await openOrder(page, sandbox);
      await choosePayment(page, 4);
      await page.getByRole('button', { name: 'Magpatuloy' }).last().tap();
      await pressKeys(page, 'enter-amount-', '1000');
    },
    price: ['credit-1', { credit_interest: 5 }],
    goOn: (page) => page.getByTestId('enter-amount-proceed-btn').last().tap(),
    shows: '₱1,050.00',
    button: confirmId,
    taken: 1050,
  },
  'a plan': {
    lead: openOrder,
    price: ['credit-5', { credit_interest: 10 }],
    goOn: async (page) => {
      await choosePayment(page, 5);
      await expect(page.getByTestId('installment-payment-summary')).toContainText('₱1,138.50');
      await page.getByTestId('use-installment-btn').tap();
    },
    shows: '₱1,138.50',
    button: confirmId,
    taken: 1138.5,
    late: { price: { credit_interest: 13 }, taken: 1169.55, told: '₱1,169.55' },
  },
  'orders of several suppliers': {
    username: 'oliva.sabaysabay',
    lead: async (page, sandbox) => {
      await rememberSignIn(page, sandbox, 'oliva.sabaysabay');
      await fillCart(page, sandbox, { '1101000': 90, '3128000': 8 });
      await page.goto('/?open=OrderHome');
      for (const supplier of ['1', '3']) await page.getByTestId(`tick-${supplier}-check-box`).tap();
      await page.getByTestId('payment-of-1').tap();
      await page.getByTestId('payment-option-4').tap();
      await page.getByTestId('order-payments-btn').tap();
      await page.getByRole('button', { name: 'Magpatuloy' }).last().tap();
      await pressKeys(page, 'enter-amount-', '1000');
      await page.getByTestId('enter-amount-proceed-btn').last().tap();
      await expect(page.getByTestId('payment-of-1')).toContainText('₱1,000.00');
    },
    price: ['credit-1', { credit_interest: 5 }],
    goOn: (page) => page.getByTestId('cart-checkout-btn').tap(),
    shows: 'May ₱50.00 pang fee',
    button: 'confirm-order-btn',
    taken: 1050,
  },
  'a supplier by code': {
    lead: openSupplier(4),
    price: ['credit-4', { credit_interest: 10 }],
    goOn: (page) => page.getByTestId(payId).tap(),
    shows: 'Magbayad ng ₱550.00',
    button: confirmId,
    taken: 550,
    late: { price: { credit_interest: 13 }, taken: 565, told: '₱565.00' },
  },
  'a supplier in installments': {
    lead: openSupplier(5),
    price: ['credit-9', { credit_interest: 10 }],
    goOn: (page) => page.getByTestId(payId).tap(),
    shows: 'Magbayad ng ₱550.00',
    button: 'use-installment-btn',
    taken: 550,
  },
  'cash that is lent': {
    lead: async (page, sandbox) => {
      await start(page, sandbox);
      await page.goto('/?open=PaySuppliersHome');
      await page.getByTestId('pay-suppliers-home-search').pressSequentially('Mang Berto');
      await page.getByTestId('pay-suppliers-home-get-cash').tap();
      await page.getByTestId('cash-loan-education-continue-button').tap();
      await page.getByTestId('pay-suppliers-home-cash-supplier').fill('Mang Berto');
      await page.getByTestId('pay-suppliers-home-cash-continue').tap();
      await pressKeys(page, 'enter-amount-', '600');
    },
    price: ['credit-8', { credit_interest: 10 }],
    goOn: (page) => page.getByTestId('enter-amount-proceed-btn').last().tap(),
    shows: 'Magbayad ng ₱660.00',
    button: confirmId,
    taken: 660,
  },
};

const spent = async (sandbox: Sandbox, username?: string) => {
  const { coins, credit } = await sandbox.store(username);
  return (credit?.used ?? 0) - coins;
};

for (const [name, way] of Object.entries(ways)) {
  const { username = 'rosa.sarisari', lead, price, goOn, shows, button, taken, late } = way;
  test(`a price that has changed on the way is shown before it is paid: ${name}`, async ({ page, sandbox }) => {
    const credit = { limit: 15_000, used: 0, overdue: 0 };
    await sandbox.changeStore(username, { coins: 3000, credit, creditLines: ['stock', 'services', 'cashLoans'] });
    const before = await spent(sandbox, username);
    const takenNow = async () => Math.round(((await spent(sandbox, username)) - before) * 100) / 100;
    const pay = page.getByTestId(button).filter({ visible: true });
    await lead(page, sandbox);
    await sandbox.changePrice(...price);
    await goOn(page);
    await expect(page.getByText(shows).filter({ visible: true }).first()).toBeVisible();
    if (late) {
      await sandbox.changePrice(price[0], late.price);
      await pay.tap();
      await expect(page.getByText('Nagbago ang kabuuan.')).toBeVisible();
      expect(await takenNow()).toBe(0);
    }
    await pay.tap();
    await expect.poll(takenNow).toBe(late?.taken ?? taken);
    if (late) await expect(page.getByText(late.told).filter({ visible: true }).first()).toBeVisible();
  });
}

test('a top-up costs the current fee, also after an earlier one was refused', async ({ page, sandbox }) => {
  await openTopUps(page, sandbox);
  await sandbox.changePrice('topUp-gcash', { service_fee: 2 });
  await page.getByTestId('wallet-gcash-submenu').tap();
  await page.getByText('Ituloy sa GCash').tap();
  await page.getByTestId('topup-inputfield').tap();
  await page.getByTestId('topup-amount-1000').tap();
  const total = page.getByTestId('topup-totalamount').last();
  const confirm = page.getByTestId('topup-confirmbutton').last();
  await expect(total).toHaveText('₱ 1,020.00');
  await sandbox.changePrice('topUp-gcash', { service_fee: 2.5 });
  await confirm.tap();
  await expect(page.getByText('Nagbago ang service fee.')).toBeVisible();
  await page.goBack();
  await expect(total).toHaveText('₱ 1,025.00');
  // A press within a second would count as the second half of a double tap.
  await page.waitForTimeout(1000);
  await confirm.tap();
  await expect(page.frameLocator('iframe').getByText(/Bayaran ang/)).toBeVisible();
  expect((await sandbox.topUps())[0]).toMatchObject({ amount: 1000, fee: 25 });
});

test('a top-up from a linked account, or by a rider, costs the current fee', async ({ page, sandbox }) => {
  await openTopUps(page, sandbox);
  for (const bank of [11, 13, 14]) {
    await sandbox.changePrice(`bank-${bank}`, { service_fee: 18, calculate_on: 'always' });
  }
  await page
    .getByTestId(/^wallet-active-bank/)
    .first()
    .tap();
  await page.getByTestId('xendit-bank-inputfield').tap();
  await page.getByText('500', { exact: true }).tap();
  await page.getByTestId('xendit-bank-confirmbutton').last().tap();
  await expect(page.getByTestId('xendit-confirmpayment-details')).toContainText(/ 500\.00.* 18\.00.* 518\.00/);
  await page.getByTestId('xendit-confirmpayment-details-ituloy-ang-top-up').tap();
  await expect(page.frameLocator('iframe').getByRole('textbox')).toBeVisible();
  expect((await sandbox.topUps())[0]).toMatchObject({ amount: 500, fee: 18 });

  await page.goto('/?open=BrivoWalletTopupMethods');
  await page.getByTestId('wallet-cash-sa-rider-submenu').tap();
  await page.getByTestId('topup-requestbutton').tap();
  await page.getByTestId('shipper-bottomsheet-typebdate1').tap();
  await sandbox.changePrice('rider', { fee_value: 30 });
  await page.getByTestId('shipper-bottomsheet-confirmbutton').tap();
  await page.getByTestId('shipper-typeb-inputfield').tap();
  await page.getByTestId('shipper-typeb-amount-500').tap();
  await expect(page.getByText('₱ 530.00').last()).toBeVisible();
  await sandbox.changePrice('rider', { fee_value: 35 });
  const submit = page.getByTestId('shipper-typeb-submitbutton').last();
  await submit.tap();
  await expect(page.getByText('Nagbago ang service fee.')).toBeVisible();
  await page.getByRole('button', { name: 'Subukan ulit' }).tap();
  await expect(page.getByText('₱ 535.00').last()).toBeVisible();
  await page.waitForTimeout(1000);
  await submit.tap();
  await expect(page.getByTestId('shipper-typebsuccess-totalamount')).toHaveText('₱ 535.00');
  expect((await sandbox.topUps())[0]).toMatchObject({ amount: 500, fee: 35 });
});
