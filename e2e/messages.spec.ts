import type { Page } from '@playwright/test';
import { enterNumber, enterSentCode } from './support/signIn';
import { rememberSignIn, startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const openInbox = async (page: Page) => {
  await page.goto('/?open=Messages');
  await expect(page.getByTestId('inbox-message-0')).toBeVisible();
};

test('a message is read once it was opened, and its picture leads to a place in the app', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await openInbox(page);
  const unread = page.getByTestId('inbox-unread');
  await expect(unread).toHaveCount(3);
  await page.getByTestId('inbox-message-0').tap();
  await page.getByText('Bumalik').filter({ visible: true }).tap();
  await expect(unread).toHaveCount(2);
  await openInbox(page);
  await expect(unread).toHaveCount(2);

  await page.getByTestId('inbox-message-3').tap();
  await page.getByTestId('message-media').tap();
  await expect(page.getByText('Kapehan').filter({ visible: true }).first()).toBeVisible();
});

test('a rider’s top-up is cancelled once, though the answer was lost', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await openInbox(page);
  await page.getByText('Mag-top up sa rider').tap();
  await sandbox.trouble('cancel_topup', 'answerLost');
  await page.getByTestId('message-media').tap();
  const cancel = async () => {
    await page.getByText('Kanselahin', { exact: true }).tap();
    await page.getByText('Oo, kanselahin').tap();
  };
  await cancel();
  await expect(page.getByText('Kanselahin', { exact: true })).toBeVisible({ timeout: 30_000 });
  await cancel();
  await expect(page.getByText('Kanselado na ang top-up')).toBeVisible();
  const ended = (await sandbox.topUps()).filter(({ status }) => status === 'CANCELLED');
  expect(ended).toHaveLength(1);
});

/** Sends the app a push message, as a phone would do. */
const push = (page: Page, url: string) =>
  page.evaluate((data) => dispatchEvent(new CustomEvent('storeline:push', { detail: { data } })), {
    title: 'Balita',
    message: 'Tingnan ito',
    url,
  });

test('a push message leads to its place, and waits for the sign-in', async ({ page, sandbox }) => {
  await enterNumber(page);
  await push(page, 'https://push.example/services');
  await page.getByTestId('notification').getByText('Tingnan ito').tap();
  await enterSentCode(page, sandbox);
  await expect(page.getByTestId('bottom-nav-bar-services')).toHaveAttribute('aria-selected', 'true');

  await push(page, 'https://push.example/messages');
  await page.getByTestId('notification').getByText('Tingnan ito').tap();
  await expect(page.getByTestId('inbox-message-0')).toBeVisible();
});

test('a link from the chat connects the owner’s Messenger to the store, and a second link changes nothing', async ({
  page,
  sandbox,
}) => {
  await rememberSignIn(page, sandbox);
  await page.goto('/?link=storeline://open/chat?id=chat-50011');
  await page.getByTestId('chat-btn').getByText('I-link ang Messenger ko').tap();
  await page.getByTestId('chat-linking-ok-btn').tap();
  await page.goto('/?link=storeline://open/chat?id=chat-7');
  await expect(page.getByTestId('chat-btn')).toHaveText('Magpatuloy bilang Rosa');
});
