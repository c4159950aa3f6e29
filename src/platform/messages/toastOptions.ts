/**
 * "bad" tells of a failure, "good" of a success, and "note" of neither. In a browser each has its own colour and sign.
 */
export type ToastKind = 'bad' | 'good' | 'note';

export interface ToastOptions {
  isShort: boolean;
  isCentered?: boolean;
  kind?: ToastKind;
}
