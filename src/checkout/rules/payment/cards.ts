import { paymentTexts as texts } from '@/checkout/paymentTexts';

const digitsOf = (cardNumber: string) => cardNumber.replace(/\D/g, '');

const brands: readonly [name: string, numbers: RegExp][] = [
  ['Visa', /^4\d{12}(\d{3}){0,2}$/],
  ['Mastercard', /^(5[1-5]\d{2}|222[1-9]|22[3-9]\d|2[3-6]\d{2}|27[01]\d|2720)\d{12}$/],
  ['JCB', /^35(2[89]|[3-8]\d)\d{12,15}$/],
];

/** The brand of a card, or "Credit Card" if the card's number doesn't show the brand. */
export const getCreditCardProvider = (cardNumber = '') =>
  brands.find(([, numbers]) => numbers.test(digitsOf(cardNumber)))?.[0] ?? 'Credit Card';

/** "•••• 1234". The app must not keep or show more digits of a card's number. */
export const maskCardNumber = (cardNumber = '') => `•••• ${digitsOf(cardNumber).slice(-4)}`;

export const generateMinCardLimitText = (minimum: string) => texts.CARD_MINIMUM(minimum);
export const generateMaxCardLimitText = (maximum: string) => texts.CARD_MAXIMUM(maximum);
