/** Runs once what has just been changed is on the screen. */
export const afterPaint = (run: () => void) => void requestAnimationFrame(() => setTimeout(run));

/** Runs when nothing else is left to do, or after so many milliseconds: for work that no finger has to wait for. */
export const whenIdle = (run: () => void, timeout = 1000) =>
  void ('requestIdleCallback' in globalThis ? requestIdleCallback(run, { timeout }) : setTimeout(run));

let former: Promise<unknown> = Promise.resolve();

/**
 * Fetches code when nothing else is left to do, one part after the other: several that run at once keep a letter or a
 * press waiting. On a slow line none waits long for the one before.
 */
export const fetchInTurn = <Code>(fetchCode: () => Promise<Code>): Promise<Code> => {
  const fetched = former.then(() => new Promise<void>((begin) => whenIdle(begin, 200))).then(fetchCode);
  former = Promise.race([fetched.catch(() => {}), new Promise((goOn) => setTimeout(goOn, 200))]);
  return fetched;
};
