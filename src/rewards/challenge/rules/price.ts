/** Pesos, with centavos behind a point. */
export const CURRENCY_PATTERN = /^[0-9]+(\.[0-9]{0,2})?$/;

/** The price that a text names, as it is sent. Goods that cost nothing have none. */
export const toPrice = (text: string) =>
  CURRENCY_PATTERN.test(text) && Number(text) > 0 ? String(Number(text)) : undefined;
