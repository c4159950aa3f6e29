import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';

const { TOKARA } = appStrings;

/** Texts about topping up coins with cash. The rider collects the cash with an order. */
export const topUpTexts = createTexts({
  TOP_UP_WITH_RIDER: ['Mag-top up sa rider', 'Top up with the rider'],
  CASH_FOR_COINS: [`Ibigay ang cash, magiging ${TOKARA} ito.`, `Hand over cash, get it as ${TOKARA}.`],
  ENTER_TOPUP_AMOUNT: ['Magkano ang ito-top up mo sa rider?', 'How much will you top up with the rider?'],
  SHIPPER_TOP_SUCCESS_HEADER: ['Natanggap ang request mo', 'Your request is in'],
  SHIPPER_TOP_SUCCESS_POP_UP: [
    `Ihanda ang cash. Kukunin ito ng rider kasabay ng order mo, at papasok ang ${TOKARA} pagkatapos.`,
    `Have the cash ready. The rider collects it with your order, and your ${TOKARA} comes after that.`,
  ],
  SHIPPER_TOP_FAILURE_HEADER: ['Hindi natuloy ang request mo', "Your request didn't go through"],
  SHIPPER_TOP_FAILURE_POP_UP: ['Wala kang nabayaran. Subukan ulit.', "You haven't paid anything. Please try again."],
  SHIPPER_TOP_UNKNOWN_HEADER: ['Hindi pa sigurado ang request mo', "We don't know yet if your request is in"],
  SHIPPER_TOP_UNKNOWN_POP_UP: [
    'Naputol ang koneksyon. Subukan ulit: hindi ito madodoble.',
    'The connection broke off. Try again: it is never asked for twice.',
  ],
  SA_SUSUNOD_NA_LANG: ['Sa susunod na lang', 'Maybe next time'],
});
