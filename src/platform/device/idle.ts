/** Runs once what has just been changed is on the screen. */
export const afterPaint = (run: () => void) => void requestAnimationFrame(() => setTimeout(run));

/** Runs when nothing else is left to do, or after so many milliseconds: for work that no finger has to wait for. */
export const whenIdle = (run: () => void, timeout = 1000) =>
  void ('requestIdleCallback' in globalThis ? requestIdleCallback(run, { timeout }) : setTimeout(run));

/** So many milliseconds after a letter of a search, or after going into its field, the next letter may still come. */
const betweenLetters = 1000;
let lastLetter = Number.NEGATIVE_INFINITY;
const restOfTyping = () => lastLetter + betweenLetters - performance.now();
const untilNobodySearches = async () => {
  while (restOfTyping() > 0) await new Promise((goOn) => setTimeout(goOn, restOfTyping()));
};
// Only in a browser does a letter wait for the app's own code before it shows.
if ('document' in globalThis) {
  const note = ({ target }: Event) => {
    // Whoever fills in a form wants its next screen at once.
    if (target instanceof HTMLInputElement && target.enterKeyHint === 'search') lastLetter = performance.now();
  };
  for (const sign of ['focusin', 'input']) document.addEventListener(sign, note, true);
}

let former: Promise<unknown> = Promise.resolve();

/**
 * Fetches code when nothing else is left to do and nobody searches, one part after the other: several that run at once
 * keep a press waiting. On a slow line none waits long for the one before.
 */
export const fetchInTurn = <Code>(fetchCode: () => Promise<Code>): Promise<Code> => {
  const turn = former.then(untilNobodySearches).then(() => new Promise<void>((begin) => whenIdle(begin, 200)));
  const fetched = turn.then(fetchCode);
  const isLong = turn.then(() => new Promise((goOn) => setTimeout(goOn, 200)));
  former = Promise.race([fetched.catch(() => {}), isLong]);
  return fetched;
};
