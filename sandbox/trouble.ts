import { perWorld, type World } from './world/world';

/** The kinds of trouble that a test can set for the next requests of one operation. */
export type TroubleKind =
  /** The answer comes after `wait` milliseconds, or as soon as the test calls `endTrouble`. */
  | 'slow'
  /** The service does nothing, and no answer comes. */
  | 'noAnswer'
  /** The service does its work, but the answer is lost on the way. */
  | 'answerLost'
  /** The service does its work, but answers with an error that the app doesn't know. */
  | 'unknownError'
  /** The service does its work, but answers with null in place of the data. */
  | 'nullAnswer'
  /** The service refuses the request, as if the sign-in had expired. */
  | 'unauthenticated'
  /** The service makes the payment only after the owner has approved it. */
  | 'approve'
  /** The risk check refuses the payment. */
  | 'reject'
  | 'serverError'
  /** Something between the app and the service answers with an HTML page and status 200. */
  | 'notJson';

export interface Trouble {
  /**
   * The name of a GraphQL operation or of a root field, or a REST path such as `test/pay`. "*" stands for every
   * request.
   */
  operation: string;
  kind: TroubleKind;
  /** How many requests get this trouble. By default it is one. */
  times?: number;
  wait?: number;
}

const ordered = perWorld((): Trouble[] => []);

export const orderTrouble = (world: World, trouble: Trouble) => ordered(world).push({ times: 1, ...trouble });

/**
 * The delayed answers. The key is a function that sends the answer at once. The value says whether the caller has
 * stopped waiting.
 */
const waiting = perWorld(() => new Map<() => void, AbortSignal>());

export const endTrouble = (world: World) => {
  ordered(world).splice(0);
  for (const goOn of waiting(world).keys()) goOn();
};

/** The number of callers who are still waiting for a delayed answer. */
export const heldBack = (world: World) => [...waiting(world).values()].filter(({ aborted }) => !aborted).length;

/** Waits this many milliseconds. If the browser test calls `endTrouble` before, the wait ends at once. */
export const waitInTrouble = (world: World, caller: AbortSignal, milliseconds: number) =>
  new Promise<void>((resolve) => {
    const goOn = () => {
      clearTimeout(timer);
      waiting(world).delete(goOn);
      resolve();
    };
    const timer = setTimeout(goOn, milliseconds);
    waiting(world).set(goOn, caller);
  });

/**
 * Finds the trouble that a test has set for this request. Counts the request, because trouble ends after a number of
 * requests.
 */
export const takeTrouble = (world: World, names: string[]): Trouble | undefined => {
  const trouble = ordered(world).find(({ operation, times = 0 }) => times > 0 && ['*', ...names].includes(operation));
  if (trouble?.times) trouble.times--;
  return trouble;
};
