/** Runs once what has just been changed is on the screen. */
export const afterPaint = (run: () => void) => void requestAnimationFrame(() => setTimeout(run));

/** Runs when nothing else is left to do: for work that nobody waits for. */
export const whenIdle = (run: () => void) => void (globalThis.requestIdleCallback ?? setTimeout)(run);
