import type { Navigation } from '@/core/navigation';

/** What follows an answer, for owners who still wait for it. Whoever has gone back meanwhile is led nowhere. */
export const unlessLeft =
  <Answer extends unknown[]>({ isFocused }: Pick<Navigation, 'isFocused'>, goOn: (...answer: Answer) => void) =>
  (...answer: Answer) => {
    if (isFocused()) goOn(...answer);
  };
