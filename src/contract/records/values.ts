// Types of the values that the services send. Any field of any record may be missing.

/** A number, or its text. */
export type Numeric = number | string;
export type Flag = 0 | 1;
/** A flag that was turned into text. */
export type TextFlag = '0' | '1';
/** The JSON text of a record or a list. */
export type JsonText = string;
