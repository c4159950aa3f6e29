/** Runs once what has just been changed is on the screen. */
export const afterPaint = (run: () => void) => void requestAnimationFrame(() => setTimeout(run));

/** Runs when nothing else is left to do, or after so many milliseconds: for work that no finger has to wait for. */
export const whenIdle = (run: () => void, timeout = 1000) =>
  void ('requestIdleCallback' in globalThis ? requestIdleCallback(run, { timeout }) : setTimeout(run));
