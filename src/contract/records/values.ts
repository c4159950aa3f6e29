// How the services send values. Any field of a record may be missing, whatever it is.

/** A number, or its text. */
export type Numeric = number | string;
export type Flag = 0 | 1;
/** A flag that has become a text on its way. */
export type TextFlag = '0' | '1';
/** A record as a text. */
export type JsonText = string;
