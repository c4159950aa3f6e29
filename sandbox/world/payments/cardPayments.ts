import type { cardCheckStatus } from '@/contract/paths/cardChecks';
import type { PaymentSession } from '@/contract/records/payment';
import { perWorld, type World } from '../world';

const minute = 60_000;
/** So long an accepted card, and an order that waits for its bank, stay good. */
export const cardsHoldFor = 30 * minute;

/** A payment by card for an order that is still a draft. */
export interface CardSession extends PaymentSession {
  username: string;
  merchantId: string;
  amount: number;
  profileId: number;
  startedAt: number;
  /** The card was accepted under this name; nothing is charged yet. */
  requestId?: string;
}

/** Those of all stores; the page that takes cards knows a session by its id alone. */
export const cardSessionsOf = perWorld((): CardSession[] => []);

export const openCardSession = (
  world: World,
  fields: Pick<CardSession, 'username' | 'merchantId' | 'amount' | 'profileId'>,
): CardSession => {
  const session = {
    ...fields,
    payment_session_id: world.newId('card-session-'),
    payment_id: world.newId('card-'),
    payment_order_id: world.newId('card-order-'),
    payment_method: 'CARD',
    order_id: world.newId(),
    startedAt: world.now(),
  };
  cardSessionsOf(world).push(session);
  return session;
};

/** What the cards' bank has decided, by payment. Orders are paid by this, whatever address a page has reached. */
export const cardVerdictsOf = perWorld(() => new Map<string, keyof typeof cardCheckStatus>());
