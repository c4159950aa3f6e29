export type StoredValue = string | number | boolean;

/** The storage holds only texts. So the first letter of each text shows the type of its value. */
export const toTypedText = (value: StoredValue) => `${(typeof value)[0]}${value}`;

export const fromTypedText = (text: string | null | undefined): StoredValue | undefined => {
  if (!text) return undefined;
  const value = text.slice(1);
  if (text[0] === 'n') return Number(value);
  return text[0] === 'b' ? value === 'true' : value;
};
