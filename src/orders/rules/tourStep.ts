import { storageKeys } from '@/contract/names/storageKeys';

const {
  IS_DONE_FIRST_APP_ORDER,
  ORDER_TRACK_ORDER_STATUSES,
  ORDER_TRACK_SHOW_ORDER_SUMMARY,
  ORDER_TRACK_CANCEL_ORDER,
  ORDER_TRACK_NEED_HELP,
} = storageKeys;

/** What the screen of an order explains, one after the other. */
const steps = [
  ORDER_TRACK_ORDER_STATUSES,
  ORDER_TRACK_SHOW_ORDER_SUMMARY,
  ORDER_TRACK_CANCEL_ORDER,
  ORDER_TRACK_NEED_HELP,
] as const;
export type TourStep = (typeof steps)[number];

/** All that decides on the next step: each holds a text once it is done. */
export const tourMarks = [IS_DONE_FIRST_APP_ORDER, ...steps] as const;

/** The first step not done, for a store that has ordered in the app. */
export const nextTourStep = (
  marks: readonly (readonly [key: string, mark: unknown])[],
  canBeCancelled: boolean,
): TourStep | undefined => {
  const done = new Set(marks.flatMap(([key, mark]) => (mark ? [key] : [])));
  if (!done.has(IS_DONE_FIRST_APP_ORDER)) return undefined;
  return steps.find((step) => !done.has(step) && (canBeCancelled || step !== ORDER_TRACK_CANCEL_ORDER));
};
