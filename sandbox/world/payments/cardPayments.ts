import type { cardCheckStatus } from '@/contract/paths/cardChecks';
import type { PaymentSession } from '@/contract/records/payment';
import { perWorld, type World } from '../world';

const minute = 60_000;
/** How long an accepted card is valid, and how long an order waits for the card's bank. */
export const cardLifetime = 30 * minute;

/** A payment by card for an order that is still a draft. */
export interface CardSession extends PaymentSession {
  username: string;
  merchantId: string;
  amount: number;
  profileId: number;
  startedAt: number;
  /** The service's id for the accepted card. Nothing is charged yet. */
  requestId?: string;
}

/** The sessions of all stores together, because the page that takes cards knows only a session's id. */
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

/**
 * The decisions of the cards' bank, by payment. Only they decide if an order is paid. The page that the owner has
 * reached doesn't matter.
 */
export const cardVerdictsOf = perWorld(() => new Map<string, keyof typeof cardCheckStatus>());
