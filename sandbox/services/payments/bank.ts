import { cardCheckPath, cardCheckStatus } from '@/contract/paths/cardChecks';
import type { RestCall, Service } from '../../service';
import { inLanguage } from '../../settings';
import { usualCode } from '../../world/account/codes';
import { merchantOf } from '../../world/catalog/merchants';
import { inPesos, sum } from '../../world/money';
import { ordersOf } from '../../world/orders/orders';
import { cardVerdictsOf } from '../../world/payments/cardPayments';
import type { World } from '../../world/world';
import { page } from '../pages';

const field =
  'box-sizing:border-box;width:100%;min-height:60px;padding:0 16px;border:2px solid #cbc5c9;border-radius:16px;font:inherit';

const texts = {
  title: ['Sa iyo ba ang bayad na ito?', 'Is this payment yours?'],
  sum: ['Babayaran ng card mo:', 'Your card pays:'],
  ask: ['Ilagay ang code na ipinadala namin sa phone mo.', 'Enter the code that we sent to your phone.'],
  wrong: ['Mali ang code. Subukan ulit.', 'That code is wrong. Try again.'],
  confirm: ['Kumpirmahin', 'Confirm'],
  cancel: ['Huwag ituloy', "Don't pay"],
  done: ['Maaari ka nang bumalik sa app.', 'You can go back to the app.'],
  closed: ['Sarado na ang bayad na ito. Magbayad ulit.', 'This payment is closed. Pay again.'],
} as const;

/** Shows the owner the amount that the card pays, including the fee, and the name of the supplier. */
const chargeOf = (world: World, payment: string) => {
  const orders = world.stores.flatMap((store) => ordersOf(world, store));
  const parcel = orders.find(({ cardPaymentId }) => cardPaymentId === payment)?.parcels[0];
  if (!parcel) return '';
  const amount = inPesos(sum([Number(parcel.payment.amount), Number(parcel.payment.fee?.amount ?? 0)]));
  return `<p>${inLanguage(world, texts.sum)} <strong>${amount}</strong>, ${merchantOf(parcel.merchant_id)?.name}</p>`;
};

const askForCode = ({ world, path, query }: RestCall) => {
  const say = (name: keyof typeof texts) => inLanguage(world, texts[name]);
  const verdicts = cardVerdictsOf(world);
  const payment = String(path.payment);
  if (verdicts.has(payment)) return query.status ? page(world, texts.done) : Response.json({ message: say('closed') });
  if (query.cancel || query.code === usualCode) {
    const verdict = query.cancel ? 'FAILED' : 'VERIFIED';
    verdicts.set(payment, verdict);
    return new Response(null, { status: 302, headers: { location: `?status=${cardCheckStatus[verdict]}` } });
  }
  return page(
    world,
    texts.title,
    query.code ? texts.wrong : texts.ask,
    `${chargeOf(world, payment)}<form>
      <input name="code" aria-label="Code" inputmode="numeric" autocomplete="one-time-code" style="${field}">
      <button>${say('confirm')}</button><button class="quiet" name="cancel" value="1">${say('cancel')}</button>
    </form>`,
  );
};

/** The bank of the owner's card. Before the card pays, the owner has to enter a code on the bank's page. */
export default { pages: { [`${cardCheckPath}:payment`]: askForCode } } satisfies Service;
