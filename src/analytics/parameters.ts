import { isObject } from '@/core/values/typeTests';

export type Parameters = Readonly<Record<string, unknown>>;

/** Names of codes, tokens, passwords and numbers of cards and identity documents, as words. */
const secret =
  /\b(m?pin|otp|password|passcode|token|cvv|cvc|(one time|verification|security|authorization) (code|answer)|(card|id|document|passport|licen[cs]e) (number|num|no))s?\b/;
const words = (name: string) =>
  name
    .replace(/([a-z])([A-Z])|([A-Z])([A-Z][a-z])/g, '$1$3 $2$4')
    .replace(/[^A-Za-z]+/g, ' ')
    .toLowerCase();

/** Whatever a screen puts into an event, what opens an account or proves an identity stays on the device. */
export const withoutSecrets = (parameters: object): Parameters => {
  const clean = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(clean);
    return isObject(value) ? withoutSecrets(value) : value;
  };
  return Object.fromEntries(
    Object.entries(parameters)
      .filter(([name]) => !secret.test(words(name)))
      .map(([name, value]) => [name, clean(value)]),
  );
};

/** Lists become their items joined by commas, and a missing value an empty text. */
export const asText = (value: unknown): string => {
  if (Array.isArray(value)) return value.map(asText).join(',');
  return isObject(value) ? JSON.stringify(value) : String(value ?? '');
};

export const asTexts = (parameters: Parameters): Record<string, string> =>
  Object.fromEntries(Object.entries(parameters).map(([name, value]) => [name, asText(value)]));

/** Some services take no blanks in names. A renamed parameter replaces one that has its new name already. */
export const withoutBlanks = (parameters: Parameters): Parameters => {
  const entries = Object.entries(parameters);
  return Object.fromEntries([
    ...entries.filter(([name]) => !name.includes(' ')),
    ...entries.filter(([name]) => name.includes(' ')).map(([name, value]) => [name.replaceAll(' ', '_'), value]),
  ]);
};

/** The record of an order that the server has refused: the app's own statistics want it, the advertisers must not. */
export const isRefusedOrder = ({ order_placement_status: status }: Parameters) => String(status) === 'false';
