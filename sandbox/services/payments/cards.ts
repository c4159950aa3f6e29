import { cardCheckPath } from '@/contract/paths/cardChecks';
import { type AcceptedCard, type CardToCheck, cardsPath } from '@/contract/payments';
import { notPaid, type RestCall, type Service } from '../../service';
import { cardLifetime, cardSessionsOf } from '../../world/payments/cardPayments';

/**
 * Checks a card for a payment that the app has begun. The page for the card has no sign-in, so only the id of the
 * session says whose payment it is.
 */
const takeCard = ({ world, body, origin }: RestCall): AcceptedCard => {
  const { payment_session_id, card_number, expiry, cvv } = body as Partial<CardToCheck>;
  const session = cardSessionsOf(world).find((one) => one.payment_session_id === payment_session_id);
  if (!session || world.now() - session.startedAt > cardLifetime) {
    throw notPaid('Sarado na ang bayad na ito. Subukan ulit.', 'This payment is closed. Please try again.');
  }
  const isWhole =
    /^\d{13,19}$/.test(`${card_number}`) && /^\d\d\/\d\d$/.test(`${expiry}`) && /^\d{3,4}$/.test(`${cvv}`);
  if (!isWhole) throw notPaid('Kulang ang detalye ng card.', 'Some details of the card are missing.');
  // Tests use a card that ends in 1 to see a refusal.
  if (card_number?.endsWith('1')) {
    throw notPaid('Hindi tinanggap ang card na ito. Gumamit ng iba.', "This card isn't accepted. Please use another.");
  }
  session.requestId ??= world.newId('card-request-');
  return {
    payment_request_id: session.requestId,
    bankProviderURL: `${origin}${cardCheckPath}${session.payment_id}`,
  };
};

/** The page on which the owner types a card sends the card here. The card is checked, but it isn't charged yet. */
export default { rest: { PAYMENTS_API_BASE_URL: { [`POST ${cardsPath}`]: takeCard } } } satisfies Service;
