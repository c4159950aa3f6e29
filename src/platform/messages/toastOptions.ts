/**
 * "bad" is for failures, "good" for successes, and "note" for everything else. In a browser, each has its own colour
 * and sign.
 */
export type ToastKind = 'bad' | 'good' | 'note';

/** In milliseconds. If a message is visible for a shorter time, the owner hasn't read it. */
export const readingTime = 1000;

export interface ToastOptions {
  isShort: boolean;
  isCentered?: boolean;
  kind?: ToastKind;
  /**
   * Runs when the message was visible for `readingTime`. No other message replaces it before. Set it for a message
   * that the owner must not miss.
   */
  onRead?: () => void;
  /**
   * The message stays until the owner has touched the screen or pressed a key. Set it for bad news that may come while
   * the phone lies on the counter.
   */
  staysOpen?: boolean;
  /** A message may have to wait for others. If this returns true when its turn comes, nobody needs it any more. */
  isOver?: () => boolean;
}
