import { servicePaths } from '@/contract/paths/services';
import type { ResponseUrls } from '@/contract/records/topUp';
import { TOP_UP_REQUEST_STATUS } from '@/contract/topUps';
import { envelope, type RestCall, type Service } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { inPesos } from '../../world/money';
import { endTopUp, findTopUp, statusOf, type TopUp } from '../../world/wallet/topUps';
import { page } from '../pages';

const { COMPLETED_SUCCESS, CANCELLED, PENDING } = TOP_UP_REQUEST_STATUS;

const service = servicePaths.WALLETS_TOPUP_API_BASE_URL;
const [done, left] = ['v1/payment_done', 'v1/payment_left'];

/**
 * `isPortal` is true for a payment on a bank's own pages. These pages lead back to a URL with an `exitUrl`. Without the
 * `exitUrl`, the app would think that the payment is still in progress.
 */
const exit = (isPortal: boolean) => (isPortal ? '&exitUrl=app' : '');

/** The two URLs to which the payment page can lead at the end: one after a payment, and one if the owner gives up. */
export const endAddresses = (base: string, { id }: TopUp, isPortal = false): ResponseUrls => ({
  success_redirect_url: `${base}${service}${done}?pm_req_id=${id}${exit(isPortal)}`,
  failure_redirect_url: `${base}${service}${left}?pm_req_id=${id}${exit(isPortal)}`,
});

const pages = '/pages/pay/';
const address = (base: string, { id }: TopUp, step: string, isPortal = false) =>
  `${base}${pages}${id}/${step}${exit(isPortal).replace('&', '?')}`;

export const checkoutAddress = (base: string, topUp: TopUp, isPortal: boolean) =>
  address(base, topUp, 'start', isPortal);
export const counterAddress = (base: string, topUp: TopUp) => address(base, topUp, 'counter');

const texts = {
  pay: (amount: string): Words => [`Bayaran ang ${amount}`, `Pay ${amount}`],
  closed: ['Sarado na ang bayad na ito.', 'This payment is closed.'],
  number: ['Mobile number', 'Mobile number'],
  leave: ['Huwag ituloy', "Don't pay"],
  openApp: ['Buksan ang GCash app', 'Open the GCash app'],
  paid: ['Nabayaran na', 'Paid'],
  back: ['Bumalik sa tindahan', 'Back to the store'],
  broken: ['May problema ako', 'Something is wrong'],
  later: ['Aaprubahan pa ng bangko ko', 'My bank still has to approve it'],
  waiting: ['Hinihintay ang bangko mo', 'Waiting for your bank'],
  counter: ['Ipakita ito sa counter', 'Show this at the counter'],
} as const;

/** Makes a button that is a link, so that the app can check its URL before the page opens it. */
const link = ({ world }: RestCall, words: Words, to: string, isQuiet = true) =>
  `<a href="${to}"><button type="button"${isQuiet ? ' class="quiet"' : ''}>${inLanguage(world, words)}</button></a>`;

const show = (call: RestCall) => {
  const { world, path, query, base } = call;
  const { store, topUp } = findTopUp(world, path.id) ?? {};
  if (!store || !topUp) return page(world, texts.closed);
  const isPortal = Boolean(query.exitUrl);
  const { success_redirect_url = '', failure_redirect_url = '' } = endAddresses(base, topUp, isPortal);
  const isOpen = statusOf(world, store, topUp) === PENDING;
  const step = (name: string) => address(base, topUp, name, isPortal);
  if (path.step === 'counter') return page(world, texts.counter, topUp.id, inPesos(topUp.amount + topUp.fee));
  if (path.step === 'later') return page(world, texts.waiting);
  if (path.step === 'success') {
    if (isOpen) endTopUp(world, store, topUp, COMPLETED_SUCCESS);
    else if (statusOf(world, store, topUp) !== COMPLETED_SUCCESS) return page(world, texts.closed);
    return page(world, texts.paid, link(call, texts.back, success_redirect_url, false));
  }
  if (!isOpen) return page(world, texts.closed, link(call, texts.back, failure_redirect_url));
  return page(
    world,
    [topUp.way ?? '', topUp.way ?? ''],
    `<label>${inLanguage(world, texts.number)}<input inputmode="tel" autocomplete="tel"></label>`,
    link(call, texts.pay(inPesos(topUp.amount + topUp.fee)), step('success'), false),
    link(call, texts.leave, failure_redirect_url),
    isPortal
      ? link(call, texts.later, address(base, topUp, 'later'))
      : link(call, texts.openApp, `gcash://pay/${topUp.id}`),
    link(call, texts.broken, `${step('broken')}#/error`),
  );
};

/** Runs when the owner leaves the payment page. `isDone` is false if the owner gave up, which cancels the top-up. */
const end = (isDone: boolean) => (call: RestCall) => {
  const { world, query, headers } = call;
  const { store, topUp } = findTopUp(world, query.pm_req_id) ?? {};
  if (store && topUp && !isDone) endTopUp(world, store, topUp, CANCELLED);
  const isPaid = store && topUp && statusOf(world, store, topUp) === COMPLETED_SUCCESS;
  if (headers.get('accept')?.includes('text/html')) {
    const html = page(world, isPaid ? texts.paid : texts.closed);
    return new Response(html, { headers: { 'content-type': 'text/html; charset=utf-8' } });
  }
  if (isDone) return envelope({ data: isPaid ? 200 : 0 });
  return isPaid ? envelope({ data: 0, code: 400 }) : envelope({ data: 200 });
};

/** The pages of e-wallets and banks on which owners pay for top-ups. */
export default {
  rest: { WALLETS_TOPUP_API_BASE_URL: { [`GET ${done}`]: end(true), [`GET ${left}`]: end(false) } },
  pages: { [`${pages}:id/:step`]: show },
} satisfies Service;
