import { perWorld, type World } from './world/world';

/** What a flow can order for the next calls of one operation. */
export type TroubleKind =
  /** The answer comes after `wait` milliseconds, or earlier if the flow ends all trouble. */
  | 'slow'
  /** Nothing is done and no answer comes. */
  | 'noAnswer'
  /** The work is done, but its answer never arrives. */
  | 'answerLost'
  /** The work is done, but the answer holds an error that no client knows. */
  | 'unknownError'
  /** The work is done, but the answer holds null in place of the data. */
  | 'nullAnswer'
  /** The session counts as expired. */
  | 'unauthenticated'
  /** The payment waits for the owner's approval. */
  | 'approve'
  /** The payment is turned down by the risk check. */
  | 'reject'
  | 'serverError'
  /** A proxy answers with a page of its own, with status 200. */
  | 'notJson';

export interface Trouble {
  /** Name of a GraphQL operation or root field, or a REST path as `test/pay`; "*" stands for all. */
  operation: string;
  kind: TroubleKind;
  /** The number of calls. By default it is one call. */
  times?: number;
  wait?: number;
}

const ordered = perWorld((): Trouble[] => []);

export const orderTrouble = (world: World, trouble: Trouble) => ordered(world).push({ times: 1, ...trouble });

/** Functions that end the wait of a call that is held back, each with the signal of its caller. */
const waiting = perWorld(() => new Map<() => void, AbortSignal>());

export const endTrouble = (world: World) => {
  ordered(world).splice(0);
  for (const goOn of waiting(world).keys()) goOn();
};

/** How many callers still wait for an answer that is held back on purpose. */
export const heldBack = (world: World) => [...waiting(world).values()].filter(({ aborted }) => !aborted).length;

/** Waits this many milliseconds, but stops when the flow ends all trouble. */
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
 * The trouble that was ordered for a call with one of these names. Each order is for a number of calls, so this counts
 * it down.
 */
export const takeTrouble = (world: World, names: string[]): Trouble | undefined => {
  const trouble = ordered(world).find(({ operation, times = 0 }) => times > 0 && ['*', ...names].includes(operation));
  if (trouble?.times) trouble.times--;
  return trouble;
};
