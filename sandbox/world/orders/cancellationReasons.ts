import type { Words } from '../../settings';

/** Why an owner cancels an order. The owner has to choose one of these. */
export const cancellationReasons = {
  CHANGED_MIND: ['Nagbago ang isip ko', 'I changed my mind'],
  WRONG_ITEMS: ['Mali ang mga item', 'I ordered the wrong items'],
  WRONG_DATE: ['Hindi ako puwede sa araw na iyon', "I can't receive it that day"],
  NO_MONEY: ['Kulang ang pambayad ko', "I don't have the money for it"],
} as const satisfies Record<string, Words>;
