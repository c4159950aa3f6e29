import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { intentTypes } from '@/core/settings/editions';
import { texts } from '@/education/texts';

/** The things that a new owner can do first, in the order shown. `event` is the button's name in events. */
export const intentOptions = [
  {
    key: 'loadBills',
    event: texts.ESERV,
    value: intentTypes.ESERV,
    icon: iconNames.MOBILE_SCREEN,
    title: texts.SELL_LOAD_AND_PAY_BILLS,
    sub: texts.BIG_CASHBACK_NO_FEE,
  },
  {
    key: 'getLoan',
    event: appStrings.LEDRA,
    value: intentTypes.LEDRA,
    icon: iconNames.MONEY_BILL,
    title: texts.GET_A_LOAN,
    sub: texts.EXTRA_PUHUNAN_LOWER_FEE,
  },
] as const;
