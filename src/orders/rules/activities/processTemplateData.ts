import { parseJSONIfString } from '@/core/values/json';
import { isObject } from '@/core/values/typeTests';

/**
 * Finds "$name" or "$record.name" in a text. A match can include the next word, as in "$name is". `nameIn` cuts that
 * word off.
 */
const placeholder = /\$\w+.\w+/g;

const nameIn = (match: string) => match.slice(1).split(' ', 1)[0]!;

/** A record may be sent as JSON text, so this parses it. */
const opened = (value: unknown) =>
  typeof value === 'string' && /^\s*[[{]/.test(value) ? (parseJSONIfString(value) ?? value) : value;

const valueAt = (data: unknown, name: string) =>
  name.split('.').reduce((place, step) => opened((place as Record<string, unknown> | undefined)?.[step]), data);

const isCompound = (value: unknown) => value !== null && typeof value === 'object';

const fillText = (text: string, data: unknown, blankValue: string): unknown => {
  const alone = text.match(placeholder)?.[0] === text && valueAt(data, nameIn(text));
  if (isCompound(alone)) return alone;
  return text.replace(placeholder, (match) => {
    const name = nameIn(match);
    const value = valueAt(data, name);
    return isCompound(value) ? match : `${value || blankValue}${match.slice(name.length + 1)}`;
  });
};

const fill = (value: unknown, data: unknown, blankValue: string): unknown => {
  if (typeof value === 'string') return fillText(value, data, blankValue);
  if (Array.isArray(value)) return value.map((entry) => fill(entry, data, blankValue));
  if (!isObject(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, entry]) => [name, fill(entry, data, blankValue)]));
};

/** Replaces each `$name` in a template with the value of that name in `data`. Empty values become `blankValue`. */
export const processTemplateData = <Template extends object>(
  template: Template | undefined,
  data: object | undefined,
  blankValue = '',
) => fill(template ?? {}, data, blankValue) as Partial<Template>;
