/** What a message tells: of trouble, of something done, or neither. Browsers show it by colour and sign. */
export type ToastKind = 'bad' | 'good' | 'note';

export interface ToastOptions {
  isShort: boolean;
  isCentered?: boolean;
  kind?: ToastKind;
}
