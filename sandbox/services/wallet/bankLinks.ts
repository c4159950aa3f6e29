import { restPaths } from '@/contract/paths/restPaths';
import type { BankCustomer } from '@/contract/records/bank';
import { Refusal, type RestCall, type Service } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { usualCode } from '../../world/account/codes';
import { inPesos } from '../../world/money';
import { bankPaymentOf, bankPaymentPath, endBankPayment } from '../../world/payments/bankPayments';
import { withAddresses } from '../../world/pictures/withAddresses';
import { askedLinkOf, askForLink, bankLinksOf, endLink, unlink } from '../../world/wallet/bankLinks';
import { bankSources, banks, topUpBanksOf } from '../../world/wallet/banks';
import { page } from '../pages';

const {
  GET_LINKED_BANK_ACCOUNTS,
  GET_XENDIT_SOURCES,
  GET_BANKS_FROM_WALLET,
  CREATE_CUSTOMER,
  LINK_ACCOUNT,
  RELINK_ACCOUNT,
  UNLINK_ACCOUNT,
} = restPaths.TOKARA_WALLET;

const linkPath = '/pages/bank-links/';

const login = (origin: string, id: string) => ({
  authorizer_url: `${origin}${linkPath}${id}`,
  success_redirect_url: `${origin}/pages/bank-linked/${id}`,
  failure_redirect_url: `${origin}/pages/bank-refused/${id}`,
});

const moved = (location: string) => new Response(null, { status: 303, headers: { location } });
const words = {
  name: ['User name', 'User name'],
  password: ['Password', 'Password'],
  agree: ['Mag-log in at i-link', 'Log in and link'],
  refuse: ['Huwag i-link', "Don't link"],
  code: ['Code', 'Code'],
  pay: ['Magbayad', 'Pay'],
  cancel: ['Huwag ituloy', "Don't pay"],
} as const satisfies Record<string, Words>;

const notThere = ({ world }: RestCall) => page(world, ['Sarado na ang page na ito', 'This page is closed']);

/** A page of the bank. Here the owner agrees to link the account. */
const askForConsent = (call: RestCall) => {
  const { world, path, body, origin } = call;
  const say = (name: keyof typeof words) => inLanguage(world, words[name]);
  const asked = askedLinkOf(world, String(path.link));
  if (!asked || asked.isEnded) return notThere(call);
  const { success_redirect_url, failure_redirect_url } = login(origin, asked.id);
  if (body.refuse || body.agree) {
    endLink(world, asked, !body.refuse);
    return moved(body.refuse ? failure_redirect_url : success_redirect_url);
  }
  const name = banks.find(({ id }) => id === asked.bank)?.name ?? '';
  return page(
    world,
    [name, name],
    ['Mag-log in para i-link ang account mo sa wallet.', 'Log in to link your account to the wallet.'],
    `<form method="post">
      <label>${say('name')}<input name="name" autocomplete="off"></label>
      <label>${say('password')}<input name="password" type="password" autocomplete="off"></label>
      <button name="agree" value="1">${say('agree')}</button>
      <button class="quiet" name="refuse" value="1">${say('refuse')}</button>
    </form>`,
  );
};

/** A page of the bank. Here the owner enters a code to pay from a linked account. */
const askForCode = (call: RestCall) => {
  const { world, path, body } = call;
  const say = (name: keyof typeof words) => inLanguage(world, words[name]);
  const payment = bankPaymentOf(world, String(path.payment));
  if (!payment) return notThere(call);
  if (!payment.end && (body.cancel || body.code === usualCode)) endBankPayment(payment, !body.cancel);
  if (payment.end) return moved(payment.end === 'paid' ? payment.ends.success : payment.ends.failure);
  const amount = inPesos(payment.amount);
  return page(
    world,
    [`Magbayad ng ${amount}`, `Pay ${amount}`],
    body.code
      ? ['Mali ang code. Subukan ulit.', 'That code is wrong. Try again.']
      : ['Ilagay ang code na ipinadala ng bangko mo.', 'Enter the code that your bank has sent you.'],
    `<form method="post">
      <label>${say('code')}<input name="code" inputmode="numeric" autocomplete="one-time-code"></label>
      <button>${say('pay')}</button><button class="quiet" name="cancel" value="1">${say('cancel')}</button>
    </form>`,
  );
};

const told =
  (...title: Words) =>
  ({ world }: RestCall) =>
    page(world, title, ['Maaari ka nang bumalik sa app.', 'You can go back to the app.']);

/** Links bank accounts to stores, and takes payments from these accounts. */
export default {
  rest: {
    WALLETS_TOPUP_API_BASE_URL: {
      [`GET ${GET_BANKS_FROM_WALLET}`]: ({ world, store, origin }) =>
        store && withAddresses(topUpBanksOf(world), origin),
    },
    PAYMENTS_API_BASE_URL: {
      [`GET ${GET_LINKED_BANK_ACCOUNTS}`]: ({ world, store }) => bankLinksOf(world, store),
      [`GET ${GET_XENDIT_SOURCES}`]: ({ world, store }) => store && bankSources(world),
      [`POST ${CREATE_CUSTOMER}`]: ({ world, store, body }) => {
        const { given_names, surname } = body as BankCustomer;
        if (!given_names || !surname) {
          throw new Refusal(['Ilagay ang pangalan at apelyido.', 'Enter the first and the last name.']);
        }
        const links = bankLinksOf(world, store);
        links.customer ??= { customer_id: Number(world.newId()), given_names, surname };
        return links.customer;
      },
      [`POST ${LINK_ACCOUNT}`]: ({ world, store, body, origin }) =>
        login(origin, askForLink(world, store, body.xendit_source_id).id),
      [`POST ${RELINK_ACCOUNT}`]: ({ world, store, body, origin }) =>
        login(origin, askForLink(world, store, body.xendit_source_id, body.xendit_account_id).id),
      [`POST ${UNLINK_ACCOUNT}`]: ({ world, store, body }) => {
        const id = Number(body.xendit_account_id);
        unlink(world, store, id);
        return { id };
      },
    },
  },
  pages: {
    [`${linkPath}:link`]: askForConsent,
    [`${bankPaymentPath}:payment`]: askForCode,
    '/pages/bank-linked/:link': told('Naka-link na ang account mo', 'Your account is linked'),
    '/pages/bank-refused/:link': told('Hindi na-link ang account', "The account wasn't linked"),
    '/pages/bank-paid/:payment': told('Nabayaran na', 'Paid'),
    '/pages/bank-not-paid/:payment': told('Hindi natuloy ang bayad', 'Nothing was paid'),
  },
} satisfies Service;
