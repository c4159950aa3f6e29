import { day, toDate, wait } from '../support/clocks';
import {
  bookPart,
  cashPart,
  centavosOf,
  entries,
  expenses,
  fillCredit,
  fillExpense,
  history,
  openBook,
  saveCredit,
  saveExpense,
  sellLoad,
  startOnMonday,
  takePayment,
} from '../support/storeTools';
import { expect, test } from '../support/test';

/**
 * The owner's notes for each day of a week, from Monday on. `spent` is an expense of the store, and `loads` is the
 * number of sold loads of ₱50. `lent` is what the customer Jun bought on credit, and `paid` is what Jun paid back.
 */
const notebook: { spent?: string; loads: number; lent?: string; paid?: string }[] = [
  { spent: '1120', loads: 1, lent: '250' },
  { spent: '60.10', loads: 2, paid: '100.25' },
  // The owner types 855 by mistake. The right sum is 85.50.
  { spent: '.20', loads: 0, lent: '855' },
  { loads: 1 },
  { spent: '1486.75', loads: 0, lent: '60' },
  { spent: '349.95', loads: 3, paid: '200' },
  { spent: '95', loads: 1 },
];

test('the sums of a week are the same as in a notebook', async ({ page, sandbox }) => {
  test.slow();
  const monday = await startOnMonday(page, sandbox);
  const openJun = async () => {
    await openBook(page, 'suki_credit');
    await bookPart(page, 'suki-utang-row').filter({ hasText: 'Jun' }).tap();
  };
  for (const [index, { spent, loads, lent, paid }] of notebook.entries()) {
    if (index) await wait(page, sandbox, 24);
    for (let sale = 0; sale < loads; sale++) await sellLoad(page, sandbox, `${index}-${sale}`);
    if (spent) {
      await page.goto('/?open=CashManagerHome');
      await fillExpense(page, { amount: spent, category: 'Gamit sa bahay' });
      await saveExpense(page);
      await expect(expenses(page).first()).toHaveText(
        `₱${Number(spent).toLocaleString('en', { minimumFractionDigits: 2 })}`,
      );
    }
    if (lent || paid) await openJun();
    if (lent) {
      await fillCredit(page, lent, toDate(monday + (index + 7) * day));
      await saveCredit(page).tap();
    }
    if (paid) await takePayment(page, paid);
    if (lent || paid) await expect(page.getByText(/^Nailista na/)).toBeVisible();
  }
  await openJun();
  await entries(page).filter({ hasText: '855' }).tap();
  const details = (id: string) => bookPart(page, `suki-transaction-details-${id}`);
  await details('edit-btn').tap();
  await details('amount-input-field').fill('85.50');
  await details('edit-btn').tap();

  // The customer's sum is 250 - 100.25 + 85.50 + 60 - 200. The other customers owe 575.
  await expect(history(page, 'total-txt')).toHaveText('₱95.25');
  await page.goBack();
  await expect(bookPart(page, 'suki-utang-total-credit-txt')).toHaveText('₱670.25');

  // The six expenses of the week are 1120 + 60.10 + 0.20 + 1486.75 + 349.95 + 95 = 3112 pesos.
  await page.goto('/?open=CashManagerHome');
  await expect(expenses(page)).toHaveCount(6);
  expect(centavosOf(await expenses(page).allInnerTexts())).toBe(311_200);

  await cashPart(page, 'home-my-sales-report-btn').tap();
  await expect(cashPart(page, 'sales-report-total-amount-txt')).toHaveText('₱400.00');
  const days = page.getByText(/^(Mon|Tue|Wed|Thu|Fri|Sat|Sun), /).locator('xpath=following-sibling::*');
  await expect(days).toHaveText(['₱50.00', '₱100.00', '-', '₱50.00', '-', '₱150.00', '₱50.00']);
});
