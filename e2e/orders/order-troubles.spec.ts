import type { Page } from '@playwright/test';
import type { Trouble } from '../../sandbox/trouble';
import { chooseCoins, confirmId, goodsInCart, openWaysToPay, tapRepeatedly, tryAgainId } from '../support/orderPayment';
import type { Sandbox } from '../support/sandbox';
import { expect, test } from '../support/test';

/** 60 × ₱9.50 less 4%, and ₱49 for the delivery, are ₱596.20. The owner pays ₱500 of this with coins. */
const goods = { '1112000': 60 };
const coins = 500;

/** The text that the owner reads after the trouble, and the number of orders that the service then has. */
interface Outcome {
  says: string;
  orders: number;
}
const placed = { says: 'I-track ang order', orders: 1 };
const found = { says: 'Natuloy ang huli mong order.', orders: 1 };
const notChecked = { says: 'Hindi na-check ang mga promo mo. Subukan ulit.', orders: 0 };
const notSent = { says: 'Hindi naipadala ang order mo', orders: 0 };
const notKnown = { says: 'Hindi pa sigurado ang order mo', orders: 0 };
const notFoundYet = { ...notKnown, orders: 1 };
const untouched = { says: 'Storeline Direct', orders: 0 };

/**
 * The requests that can have trouble: the check of the promotions, the order itself, and the search for the order after
 * a lost answer.
 */
const moments = ['getSuggestionBlock', 'orderCreate', 'getOrders'] as const;
const troubles: [fault: Trouble['kind'] | 'offline' | 'closed', ...outcomes: [Outcome, Outcome, Outcome]][] = [
  ['slow', placed, placed, placed],
  ['noAnswer', notChecked, notKnown, notFoundYet],
  ['answerLost', notChecked, placed, notFoundYet],
  ['unknownError', notChecked, placed, notFoundYet],
  ['nullAnswer', notChecked, placed, notFoundYet],
  ['serverError', notChecked, notKnown, notFoundYet],
  ['notJson', notChecked, notKnown, notFoundYet],
  ['unauthenticated', placed, notSent, placed],
  ['offline', notChecked, notKnown, notFoundYet],
  ['closed', untouched, found, found],
];

const standing = async (sandbox: Sandbox) => ({
  orders: (await sandbox.orders()).length,
  coins: (await sandbox.store()).coins,
});

/** Breaks off the connection as soon as the app sends this operation. */
const goOfflineAt = (page: Page, operation: string) =>
  page.route('**/*', async (route) => {
    if (!route.request().postData()?.includes(operation)) return route.fallback();
    await page.context().setOffline(true);
    await route.abort();
  });

for (const [fault, ...outcomes] of troubles) {
  for (const [index, operation] of moments.entries()) {
    const { says, orders } = outcomes[index]!;
    test(`an order is placed and paid once, and its owner knows the result: ${operation}, ${fault}`, async ({
      page,
      sandbox,
    }) => {
      if (fault === 'noAnswer') await page.clock.install();
      await openWaysToPay(page, sandbox, goods);
      await chooseCoins(page, coins);
      await expect(page.getByTestId(confirmId)).toBeVisible();
      const before = await standing(sandbox);
      const expectStanding = (made: number) =>
        expect
          .poll(() => standing(sandbox))
          .toEqual({ orders: before.orders + made, coins: before.coins - made * coins });

      if (operation === 'getOrders') await sandbox.trouble('orderCreate', 'answerLost');
      if (fault === 'offline') await goOfflineAt(page, operation);
      // The answer takes five seconds. So the page is closed before the answer comes, even on a busy machine.
      else if (fault === 'closed') await sandbox.trouble(operation, 'slow', { wait: 5000 });
      else await sandbox.trouble(operation, fault, { wait: 1000 });
      const asked = (await sandbox.requests(operation)).length;
      // Tap only once if the check of the promotions has trouble, because a second tap would try again.
      await tapRepeatedly(page, confirmId, operation === 'getSuggestionBlock' ? [0] : undefined);
      if (fault === 'noAnswer' || fault === 'closed') {
        await expect.poll(async () => (await sandbox.requests(operation)).length).toBe(asked + 1);
      }
      if (fault === 'noAnswer') await page.clock.fastForward('01:00');
      if (fault === 'closed') {
        await page.goto('about:blank');
        await expectStanding(orders);
      }
      // A notice disappears after a few seconds, and a busy machine may need longer to open the page.
      await Promise.all([
        expect(page.getByText(says).filter({ visible: true }).first()).toBeVisible(),
        fault === 'closed' && page.goto('/'),
      ]);
      await expectStanding(orders);
      if (says === placed.says || fault === 'closed') {
        return expect.poll(async () => (await goodsInCart(page)).length).toBe(1 - orders);
      }

      await page.unrouteAll();
      await page.context().setOffline(false);
      const wasSent = says !== notChecked.says;
      // A tap within a second would count as the second half of a double tap.
      if (wasSent) await page.waitForTimeout(1000);
      await tapRepeatedly(page, wasSent ? tryAgainId : confirmId);
      await expect(page.getByText(placed.says).filter({ visible: true })).toBeVisible();
      await expectStanding(1);
      await expect.poll(() => goodsInCart(page)).toEqual([]);
      const sent = await sandbox.requests('orderCreate');
      const references = new Set(sent.map(({ fields }) => JSON.parse(String(fields.meta)).reference));
      expect(references.size).toBe(says === notSent.says ? 2 : 1);
    });
  }
}
