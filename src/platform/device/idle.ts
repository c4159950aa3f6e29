/** Calls `run` when the latest changes are on the screen. */
export const afterPaint = (run: () => void) => void requestAnimationFrame(() => setTimeout(run));

/**
 * Calls `run` when the app has nothing else to do, but after `timeout` milliseconds at the latest. Use it for work that
 * the owner isn't waiting for.
 */
export const whenIdle = (run: () => void, timeout = 1000) =>
  void ('requestIdleCallback' in globalThis ? requestIdleCallback(run, { timeout }) : setTimeout(run));

/** In milliseconds. After a letter in a search field, the app expects another letter for this long. */
const betweenLetters = 1000;
let lastLetter = Number.NEGATIVE_INFINITY;
const restOfTyping = () => lastLetter + betweenLetters - performance.now();
// In a browser, a typed letter shows only when the app's own code is not running. So the app delays other work while
// the owner types. A phone shows the letter at once.
if ('document' in globalThis) {
  const note = ({ target }: Event) => {
    // Typing in a search field delays the code of the next screen. An owner who fills in a form wants that screen at
    // once, so typing in a form delays nothing.
    if (target instanceof HTMLInputElement && target.enterKeyHint === 'search') lastLetter = performance.now();
  };
  for (const sign of ['focusin', 'input']) document.addEventListener(sign, note, true);
}

const pause = (milliseconds: number) => new Promise<void>((goOn) => setTimeout(goOn, milliseconds));

/**
 * In this file, a "part" is code or data that the app fetches. After this many milliseconds, the app stops waiting for
 * a part.
 */
const patience = 5000;
/** Waits for a part that is loading. Returns undefined if it fails or takes too long. */
export const resultOrTimeout = <Part>(fetched: Promise<Part>) =>
  new Promise<Part | undefined>((end) => {
    const timer = setTimeout(end, patience, undefined);
    fetched.then(end, () => end(undefined)).finally(() => clearTimeout(timer));
  });

/**
 * The number of parts that are still loading. `first` counts the parts that somebody waits for. `seen` counts the parts
 * for the open screen.
 */
const due = { first: 0, seen: 0 };
const counted = <Part>(kind: keyof typeof due, fetched: Promise<Part>) => {
  due[kind]++;
  resultOrTimeout(fetched).then(() => due[kind]--);
  return fetched;
};

const until = async (isQuiet: () => boolean) => {
  while (!isQuiet()) await pause(50);
};
/** Waits until all urgent parts have loaded, so that they have the whole connection. */
export const untilUrgentPartsLoaded = () => until(() => due.first === 0);
/**
 * Waits until all urgent parts have loaded and the owner isn't typing a search. Call it before work that could delay
 * the next letter on the screen.
 */
export const untilNoTyping = () => until(() => due.first === 0 && restOfTyping() <= 0);
/**
 * Call it before you load code or data that is only needed later. It waits until the open screen has loaded and the
 * owner isn't typing a search.
 */
export const untilIdle = () => until(() => due.first === 0 && due.seen === 0 && restOfTyping() <= 0);

/** Delays all parts that are only needed later, until the returned function is called. */
export const pauseBackgroundFetches = () => {
  due.seen++;
  return () => void due.seen--;
};

/** Fetches code or data that somebody waits for, such as after a press. It goes before everything else. */
export const fetchUrgent = <Part>(fetchPart: () => Promise<Part>) => counted('first', fetchPart());

/** A phone has all code already. Only a browser loads code over the network. */
const loadsCodeByNetwork = 'document' in globalThis;

let lastSeen: Promise<unknown> = Promise.resolve();

/**
 * Fetches code that the open screen will show. It loads one part at a time, so that a press still gets an answer on a
 * weak connection.
 */
export const fetchForOpenScreen = <Code>(fetchCode: () => Promise<Code>) => {
  const turn = loadsCodeByNetwork ? lastSeen.then(untilUrgentPartsLoaded) : lastSeen;
  const fetched = turn.then(fetchCode);
  lastSeen = turn.then(() => resultOrTimeout(fetched));
  return counted('seen', fetched);
};

type Part = () => Promise<unknown>;
const later = { unseen: [] as Part[], next: [] as Part[] };
let isFetching = false;

/** Fetches one part at a time, when the app has nothing else to do. Several at once would delay a press. */
const fetchLater = async () => {
  if (isFetching) return;
  isFetching = true;
  while (later.unseen.length || later.next.length) {
    if (loadsCodeByNetwork) await untilIdle();
    await new Promise<void>((begin) => whenIdle(begin, 200));
    await resultOrTimeout((later.unseen.shift() ?? later.next.shift())!());
  }
  isFetching = false;
};

/** Fetches code that draws nothing. It loads after everything that the open screen shows. */
export const fetchInBackground = <Code>(fetchCode: () => Promise<Code>) =>
  new Promise<Code>((resolve, reject) => {
    later.unseen.push(() => fetchCode().then(resolve, reject));
    fetchLater();
  });

/**
 * Fetches parts for the screens that the owner can open next. They load when nothing else is loading. The parts of the
 * latest call come first.
 */
export const fetchNext = (parts: readonly Part[]) => {
  later.next.unshift(...parts);
  fetchLater();
};
