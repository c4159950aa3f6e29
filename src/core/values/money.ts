import { appStrings } from '@/core/appStrings';
import { currencySign } from '@/core/settings/currency';
import { toNumber } from './numbers';

export const roundingModes = {
  FLOOR: 'floor',
  ROUND: 'round',
  CEIL: 'ceil',
  NORMAL: 'normal',
  FLOAT: 'float',
} as const;
export type RoundingMode = (typeof roundingModes)[keyof typeof roundingModes];

/**
 * Turns pesos into centavos without the errors of binary fractions. 19.99 × 100 is 1998.9999999999998, and rounding
 * this down would lose a centavo.
 */
const toCentavos = (amount: unknown) => Number((Number(amount) * 100).toFixed(6));

/**
 * Rounds an amount to centavos. The result is a number for "floor", "round" and "ceil". It is a text with two decimals
 * for "normal" and "float".
 */
export function getFormattedAmount(amount: unknown, mode?: 'floor' | 'round' | 'ceil'): number;
export function getFormattedAmount(amount: unknown, mode: 'normal' | 'float'): string;
export function getFormattedAmount(amount: unknown, mode: RoundingMode): number | string;
export function getFormattedAmount(amount: unknown, mode: RoundingMode = 'floor'): number | string {
  if (mode === 'normal') return Number(amount).toFixed(2);
  if (mode === 'float') return Number.parseFloat(String(amount)).toFixed(2);
  return Math[mode](toCentavos(amount)) / 100;
}

export const roundNumberToTwoDecimals = (amount: unknown) => getFormattedAmount(toNumber(amount), 'round');

/** Rounds coins and credit down to the centavo, so that the app never counts more than the owner has. */
export const tokaraRoundedDown = (amount: unknown) => getFormattedAmount(toNumber(amount));

/** The price after a discount in percent. */
export const getDiscountedPrice = (price: unknown, discountRate: unknown) =>
  toNumber(price) * (1 - toNumber(discountRate) / 100);

export const isPotentialDiscountPromo = (discountRate: unknown) => toNumber(discountRate) > 0;

export const removeComma = (amount: unknown) => String(amount ?? '').replaceAll(',', '');
/** The number in a text such as "₱1,234.50". */
export const removeAmountFormat = (amount: string | number) => toNumber(String(amount).replace(currencySign, ''));
/** @public */
export const formatAmountWithoutComma = (amount: unknown) => toNumber(amount);

export const numberWithCommas = (amount: unknown) => {
  const [whole = '', ...decimals] = removeComma(amount).split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...decimals].join('.');
};
/** @public */
export const formatNumberBeforeDecimals = numberWithCommas;

/** @public */
export const hasDecimal = (amount: unknown) => String(amount ?? '').includes('.');
/** @public */
export const getDecimals = (amount: unknown) => String(amount ?? '').split('.')[1] ?? '';
export const getPadEndDecimals = (decimals: unknown) => String(decimals ?? '').padEnd(2, '0');
export const getPadStartDecimals = (digits: unknown = '00') => String(digits ?? '').padStart(2, '0');

/** The rounded amount with a fixed number of decimals. */
export const getRoundedPrice = (amount: unknown, decimals = 2) => {
  const factor = 10 ** decimals;
  return (Math.round(Number((toNumber(amount) * factor).toFixed(6))) / factor).toFixed(decimals);
};

type Parts = [whole: string, decimals: string];

/**
 * Returns the whole pesos with thousands separators, and the centavos in two digits. Despite its name, this function
 * rounds down only if `type` is "floor", which is the default.
 */
export const amountRoundedDownWithCommas = ({
  amount,
  type = 'floor',
}: {
  amount: unknown;
  type?: RoundingMode;
}): Parts => {
  const [whole = '0', decimals = '00'] = toNumber(getFormattedAmount(toNumber(amount), type))
    .toFixed(2)
    .split('.');
  return [numberWithCommas(whole), decimals];
};

/** Like amountRoundedDownWithCommas, for bills and loans. A whole amount has no centavos. */
export const getRoundedBillsDue = (amount: unknown): Parts => {
  const [whole, decimals] = amountRoundedDownWithCommas({ amount, type: 'round' });
  return [whole, decimals === '00' ? '' : decimals];
};

/** "₱1,234.50", or "₱1,234" without centavos. */
export const getFormattedPesos = (amount: unknown, withCentavos = true) => {
  const value = toNumber(amount);
  const rounded = getRoundedPrice(Math.abs(value));
  const text = withCentavos ? rounded : rounded.slice(0, -3);
  return `${value < 0 && Number(text) ? '-' : ''}${currencySign}${numberWithCommas(text)}`;
};
/** Shows centavos only if there are any: "₱30", but "₱2.50". */
export const getShortPesos = (amount: unknown) => getFormattedPesos(amount).replace(/\.00$/, '');
/** @public */
export const getPesosPrefixFixedToTwoDigits = (amount: unknown) => getFormattedPesos(amount);
/** Rounds coins down, so that the app never shows more than the owner will get. */
export const getformattedRebate = ({ amount }: { amount: unknown }) =>
  numberWithCommas(tokaraRoundedDown(amount).toFixed(2));

/** A fee or price as it is shown. An amount of 0 is shown as "Free". */
export const getDisplayAmount = (amount: unknown) =>
  toNumber(amount) === 0 ? appStrings.FREE_DELIVERY : getFormattedPesos(amount);
