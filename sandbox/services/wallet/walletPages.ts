import { helpPages } from '@/contract/paths/helpPages';
import { pagePaths } from '@/contract/paths/pages';
import type { RestCall, Service } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { hour } from '../../world/time';
import { requestTopUp } from '../../world/wallet/topUps';
import { noAccount } from '../../world/world';
import { type Content, page } from '../pages';

const still: Partial<Record<keyof typeof helpPages, Content>> = {
  BRIVO_WALLET_FAQ: [
    ['Mga tanong tungkol sa wallet', 'Questions about the wallet'],
    [
      'Piso ang laman ng wallet mo. Magagamit mo ito sa order, load, bills at sa mga supplier.',
      'Your wallet holds pesos. Use them for orders, load, bills and suppliers.',
    ],
    [
      'Pumapasok din dito ang cashback at ang bayad ng mga suki mo.',
      'Your cashback and what your customers pay come here, too.',
    ],
  ],
  WELCOME_BANNER_LEARN_MORE: [
    ['Cashback sa wallet', 'Cashback in your wallet'],
    [
      'May order na may cashback. Papasok ito kapag natanggap mo na ang order.',
      'Some orders earn cashback. It arrives once you have received the order.',
    ],
  ],
  TOPUP_HELP_URL: [
    ['Paano mag-top up', 'How to top up'],
    [
      'Pumapasok agad ang galing sa e-wallet at sa naka-link na bangko. Ang deposit ay pumapasok sa loob ng 24 oras pagkatapos mong ipadala ang resibo.',
      'What comes from an e-wallet or a linked bank arrives right away. A deposit arrives within 24 hours after you have sent the receipt.',
    ],
    [
      'Kung nagbayad ka na at wala pa ito, tingnan muna ang mga transaksyon mo bago magbayad ulit.',
      "If you have paid and it isn't there yet, look at your transactions before you pay again.",
    ],
  ],
  QRPH_INFO_PAGE_URL: [
    ['Paano tumanggap ng bayad gamit ang QR', 'How to be paid by QR'],
    [
      'Ipa-scan sa suki ang QR mo. Puwede ang kahit anong e-wallet o bank app na may QR Ph.',
      'Let your customers scan your QR. Any e-wallet or bank app with QR Ph will do.',
    ],
    [
      'Tingnan muna sa app kung pumasok na ang bayad bago ibigay ang binili.',
      'Look in the app whether the payment has arrived before you hand over the goods.',
    ],
  ],
  OWN_NUMBER: [
    ['Bakit hindi puwede ang sarili kong number?', "Why can't I use my own number?"],
    [
      'Para sa mga customer ang cash-in. Ang number ng may-ari ng tindahan ay hindi tinatanggap.',
      'Cash-ins are for your customers. The number of the store owner is not accepted.',
    ],
  ],
};

const askForReceipt = ({ world, body }: RestCall) => {
  const say = (...words: Words) => inLanguage(world, words);
  const store = body.mobile ? world.storeByMobile(body.mobile) : undefined;
  const amount = Number(body.amount);
  if (store && amount > 0) {
    const asked = { c_order_id: String(body.receipt_id), by: 'deposit', way: 'Deposit', amount, fee: 0 } as const;
    requestTopUp(world, store, asked).arrivesAt ??= world.now() + hour;
    return page(
      world,
      ['Natanggap namin ang resibo', 'We have your receipt'],
      ['Papasok ang top-up sa loob ng 24 oras.', 'Your top-up arrives within 24 hours.'],
    );
  }
  return page(
    world,
    ['Ipadala ang resibo', 'Send your receipt'],
    ...(body.mobile && !store ? [noAccount] : []),
    `<form method="post" enctype="multipart/form-data">
      <input type="hidden" name="receipt_id" value="${world.newId('receipt-')}">
      <label>${say('Mobile number ng tindahan', "Your store's mobile number")}<input name="mobile" type="tel" required></label>
      <label>${say('Halaga', 'Amount')}<input name="amount" type="number" min="1" step="0.01" required></label>
      <label>${say('Litrato ng resibo', 'Photo of the receipt')}<input name="receipt" type="file" accept="image/*" required></label>
      <button>${say('Ipadala', 'Send')}</button>
    </form>`,
  );
};

export default {
  pages: {
    [pagePaths.TOKARA_TOPUP_URL]: askForReceipt,
    ...Object.fromEntries(
      Object.entries(still).map(([name, content]) => [
        pagePaths.HELP_BASE_URL + helpPages[name as keyof typeof helpPages],
        ({ world }: RestCall) => page(world, ...content),
      ]),
    ),
  },
} satisfies Service;
