import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';

/** Texts for the screen after a payment: what the owner has earned, and what to do next. */
export const nudgeTexts = createTexts({
  YOU_EARNED: ['Kumita ka ng', 'You earned'],
  YOU_WILL_EARN: ['Kikita ka ng', 'You will earn'],
  FROM_CASH_BACK: ['na cashback', 'cash back'],
  AND: ['at', 'and'],
  FROM_DISCOUNT: ['na discount', 'off'],
  LOW_BALANCE_WARNING: [
    `Paubos na ang ${appStrings.BRIVO_WALLET} mo`,
    `Your ${appStrings.BRIVO_WALLET} is running low`,
  ],
  TOP_UP_TO_KEEP_EARNING: ['Mag-top up para tuloy ang kita', 'Top up to keep earning'],
  YOU_GOT_AN_ADDITIONAL: ['May dagdag ka pang', 'You also get'],
  CASH_BACK_MISSION: ['mula sa mission', 'from a mission'],
  YOU_GOT: [
    (reward: string) => `Nakuha mo ito mula sa mission: ${reward}`,
    (reward: string) => `You got this from a mission: ${reward}`,
  ],
  YOU_GOT_A_VOUCHER: ['May voucher ka mula sa mission!', 'You got a voucher from a mission!'],
  SEE_OTHER_REWARDS: ['Tingnan ang iba pang reward', 'See other rewards'],
  MORE_BY: ['hanggang', 'until'],
  WAIT_FOR_TRANSACTION_STATUS: ['Makikita mo sa history kung natuloy ito', 'Your history will show how it ends'],
  VIEW_KALYO_HISTORY: ['Tingnan ang history', 'See the history'],

  NOT_AVAILABLE_SMALL: ['Hindi available', 'Not available'],
  PAY_UNPAID_BILLS: ['Bayaran muna ang utang', 'Pay your bills first'],
  LOAD_NOW_PAY_LATER: ['Load ngayon, bayad mamaya', 'Load now, pay later'],
  SAVE_SUKI: ['I-save ang suki', 'Save this customer'],
  SAVE_SUKI_DETAILS_FASTER_ACCESS: ['I-save ang suki mo?', 'Save this customer?'],
  SUKI_NAME: ['Pangalan ng suki', "Customer's name"],
  ASK_PERMISSION: [
    'Sa susunod, pangalan na lang ang pipiliin mo. Magpaalam muna sa kanya.',
    'Next time you only pick the name. Ask for permission first.',
  ],
  NEXT_TIME_NA_LANG: ['Sa susunod na lang', 'Not now'],
});
