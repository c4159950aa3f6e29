import { storageKeys } from '@/contract/names/storageKeys';

const {
  IS_DONE_FIRST_APP_ORDER,
  ORDER_TRACK_ORDER_STATUSES,
  ORDER_TRACK_SHOW_ORDER_SUMMARY,
  ORDER_TRACK_CANCEL_ORDER,
  ORDER_TRACK_NEED_HELP,
} = storageKeys;

/** The steps of the tour that explains an order's screen, from the first step to the last. */
const steps = [
  ORDER_TRACK_ORDER_STATUSES,
  ORDER_TRACK_SHOW_ORDER_SUMMARY,
  ORDER_TRACK_CANCEL_ORDER,
  ORDER_TRACK_NEED_HELP,
] as const;
export type TourStep = (typeof steps)[number];

/** The storage keys that decide which step comes next. The value of a step is empty until the step is done. */
export const tourMarks = [IS_DONE_FIRST_APP_ORDER, ...steps] as const;

/** The first step that isn't done yet. Before the store's first order in the app, there is none. */
export const nextTourStep = (
  marks: readonly (readonly [key: string, mark: unknown])[],
  canBeCancelled: boolean,
): TourStep | undefined => {
  const done = new Set(marks.flatMap(([key, mark]) => (mark ? [key] : [])));
  if (!done.has(IS_DONE_FIRST_APP_ORDER)) return undefined;
  return steps.find((step) => !done.has(step) && (canBeCancelled || step !== ORDER_TRACK_CANCEL_ORDER));
};
