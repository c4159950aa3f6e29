import type { Words } from '../../settings';

/** The reasons for which an owner can cancel an order. They are the same for each supplier. */
export const cancellationReasons = {
  CHANGED_MIND: ['Nagbago ang isip ko', 'I changed my mind'],
  WRONG_ITEMS: ['Mali ang mga item', 'I ordered the wrong items'],
  WRONG_DATE: ['Hindi ako puwede sa araw na iyon', "I can't receive it that day"],
  NO_MONEY: ['Kulang ang pambayad ko', "I don't have the money for it"],
} as const satisfies Record<string, Words>;
