/** The names of the icons on the pages about store credit. `MyLedraIcons` draws them. */
export const ledraIcons = {
  CART: 'cart',
  MOBILE: 'mobile',
  LOCK: 'lock',
  CALENDAR: 'calendar',
  PESO_SIGN: 'pesoSign',
  ERROR: 'error',
  SUCCESS: 'success',
  BANK: 'bank',
  QUESTION_MARK: 'question-mark',
  PHONE: 'PHONE',
  QUOTE_LEFT: 'quote-left',
  CREDIT_CARD: 'credit-card',
} as const;
export type LedraIconKey = (typeof ledraIcons)[keyof typeof ledraIcons];
