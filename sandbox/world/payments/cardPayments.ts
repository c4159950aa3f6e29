import type { cardCheckStatus } from '@/contract/paths/cardChecks';
import type { PaymentSession } from '@/contract/records/payment';
import { perWorld, type World } from '../world';

const minute = 60_000;
/**
 * The owner can take this long to enter a card and place the order. After that, the card's bank can take just as long
 * to accept the payment.
 */
export const cardLifetime = 30 * minute;

/** For people who try the app by hand, because the sandbox refuses some cards. */
export const goodCard = '4242 4242 4242 4242';

/** A payment by card, from the moment when the owner starts to enter the card. */
export interface CardSession extends PaymentSession {
  username: string;
  merchantId: string;
  amount: number;
  profileId: number;
  startedAt: number;
  /** The id that the card service gives when it accepts the card. Nothing is charged yet. */
  requestId?: string;
}

/**
 * The card payments of all stores are in one list, because the page on which the owner enters the card sends only the
 * id of the session.
 */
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

/** The decisions of the cards' banks, by the id of the payment. An order is paid only if the bank has agreed. */
export const cardVerdictsOf = perWorld(() => new Map<string, keyof typeof cardCheckStatus>());
