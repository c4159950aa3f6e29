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

/** In milliseconds. If code or data takes longer to load, the app stops waiting for it. */
const patience = 5000;
/** Waits for code or data that is loading. Gives undefined if the loading fails or takes too long. */
export const resultOrTimeout = <Part>(fetched: Promise<Part>) =>
  new Promise<Part | undefined>((end) => {
    const timer = setTimeout(end, patience, undefined);
    fetched.then(end, () => end(undefined)).finally(() => clearTimeout(timer));
  });

/** How many fetches are still running. `first` counts the urgent ones, and `seen` those for the open screen. */
const due = { first: 0, seen: 0 };
const counted = <Part>(kind: keyof typeof due, fetched: Promise<Part>) => {
  due[kind]++;
  resultOrTimeout(fetched).then(() => due[kind]--);
  return fetched;
};

const until = async (isQuiet: () => boolean) => {
  while (!isQuiet()) await pause(50);
};
/** Waits until all urgent fetches have ended, because other fetches would slow them down. */
export const untilUrgentPartsLoaded = () => until(() => due.first === 0);
/**
 * Waits until all urgent fetches have ended and the owner isn't typing a search. Call it before work that would make
 * typing slow.
 */
export const untilNoTyping = () => until(() => due.first === 0 && restOfTyping() <= 0);
/**
 * Call it before you load code or data that is only needed later. It waits until the open screen has loaded and the
 * owner isn't typing a search.
 */
export const untilIdle = () => until(() => due.first === 0 && due.seen === 0 && restOfTyping() <= 0);

/** Makes `untilIdle` wait until the returned function is called. */
export const pauseBackgroundFetches = () => {
  due.seen++;
  return () => void due.seen--;
};

/** Fetches urgent code or data, which the owner is waiting for. Less urgent fetches start later. */
export const fetchUrgent = <Part>(fetchPart: () => Promise<Part>) => counted('first', fetchPart());

/** A phone has all code already. Only a browser loads code over the network. */
const loadsCodeByNetwork = 'document' in globalThis;

let lastSeen: Promise<unknown> = Promise.resolve();

/**
 * Fetches code for the open screen. These fetches run one after another, so that a press still gets an answer on a weak
 * connection.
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

/** Runs the fetches in `later` one after another, because several at once would delay the answer to a press. */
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

/** Fetches code that shows nothing on the screen. It loads after the code for the open screen. */
export const fetchInBackground = <Code>(fetchCode: () => Promise<Code>) =>
  new Promise<Code>((resolve, reject) => {
    later.unseen.push(() => fetchCode().then(resolve, reject));
    fetchLater();
  });

/**
 * When nothing else is loading, fetches the code of the screens that the owner can open next. The `parts` of the latest
 * call load first.
 */
export const fetchNext = (parts: readonly Part[]) => {
  later.next.unshift(...parts);
  fetchLater();
};
