import { isObject } from '@/core/values/typeTests';

export type Parameters = Readonly<Record<string, unknown>>;

/**
 * Finds names of secret parameters: codes, tokens, passwords, and numbers of cards and identity documents. The name
 * must be split into words first.
 */
const secret =
  /\b(m?pin|otp|password|passcode|token|cvv|cvc|(one time|verification|security|authorization) (code|answer)|(card|id|document|passport|licen[cs]e) (number|num|no))s?\b/;
const words = (name: string) =>
  name
    .replace(/([a-z])([A-Z])|([A-Z])([A-Z][a-z])/g, '$1$3 $2$4')
    .replace(/[^A-Za-z]+/g, ' ')
    .toLowerCase();

/**
 * Leaves out secrets, such as passwords and card numbers. They must stay on the device, even if a screen puts them into
 * an event.
 */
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

/**
 * Gives a value as a text. A list becomes its items with commas between them, and a missing value becomes an empty
 * text.
 */
export const asText = (value: unknown): string => {
  if (Array.isArray(value)) return value.map(asText).join(',');
  return isObject(value) ? JSON.stringify(value) : String(value ?? '');
};

export const asTexts = (parameters: Parameters): Record<string, string> =>
  Object.fromEntries(Object.entries(parameters).map(([name, value]) => [name, asText(value)]));

/**
 * Replaces spaces in names with "_", because some services don't accept spaces. If both "my name" and "my_name" exist,
 * the value of "my name" is used.
 */
export const withoutBlanks = (parameters: Parameters): Parameters => {
  const entries = Object.entries(parameters);
  return Object.fromEntries([
    ...entries.filter(([name]) => !name.includes(' ')),
    ...entries.filter(([name]) => name.includes(' ')).map(([name, value]) => [name.replaceAll(' ', '_'), value]),
  ]);
};

/**
 * True for an order that the server has refused. The app's own statistics need such orders, but advertisers must not
 * get them.
 */
export const isRefusedOrder = ({ order_placement_status: status }: Parameters) => String(status) === 'false';
