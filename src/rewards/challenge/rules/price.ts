/** Pesos, with up to two digits of centavos after a point. */
export const CURRENCY_PATTERN = /^[0-9]+(\.[0-9]{0,2})?$/;

/** The price in the form that the service takes, or nothing if the text isn't a price above 0. */
export const toPrice = (text: string) =>
  CURRENCY_PATTERN.test(text) && Number(text) > 0 ? String(Number(text)) : undefined;
