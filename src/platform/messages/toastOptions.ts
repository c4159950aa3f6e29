/**
 * "bad" is for failures, "good" for successes, and "note" for everything else. In a browser, each has its own colour
 * and sign.
 */
export type ToastKind = 'bad' | 'good' | 'note';

export interface ToastOptions {
  isShort: boolean;
  isCentered?: boolean;
  kind?: ToastKind;
}
