import { comeToRest } from './support/lookFirst';
import { rememberSignIn, startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

test("the browser's back button and Escape leave one screen", async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  const tab = (name: string) => page.getByTestId(`bottom-nav-bar-${name}`);
  const isOpen = (name: string) => expect(tab(name)).toHaveAttribute('aria-selected', 'true');
  await isOpen('home');

  for (const leave of [() => page.goBack(), () => page.keyboard.press('Escape'), () => page.goBack()]) {
    await tab('account').click();
    // The tab is marked shortly before its screen opens.
    await expect(page.getByText('Tumawag sa hotline')).toBeVisible();
    await leave();
    await isOpen('home');
  }
});

test('a browser may skip entries on which nothing was touched, and each press still leaves one screen', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  const tab = (name: string) => page.getByTestId(`bottom-nav-bar-${name}`);
  await tab('account').click();
  // The rows above move this one down until the whole list is drawn.
  await comeToRest(page);
  await page.getByText('Tumawag sa hotline').click();
  await expect(tab('account')).toBeHidden();
  await page.evaluate(() => history.go(-history.state.backPresses));
  await expect(tab('account')).toBeVisible();
  await page.goBack();
  await expect(tab('home')).toHaveAttribute('aria-selected', 'true');
});

test('after a bank’s pages, one press still leaves one screen', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?open=LinkBankAccount');
  await page.getByTestId('wallet-china-bank-bank').tap();
  await page.getByTestId('xendit-link-bank').tap();
  await page.frameLocator('iframe').getByText('Huwag i-link').tap();
  await expect(page.getByTestId('bank-states-primary')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('bank-states-primary')).toBeHidden();
});
