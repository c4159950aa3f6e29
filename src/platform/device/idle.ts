/** Runs once what has just been changed is on the screen. */
export const afterPaint = (run: () => void) => void requestAnimationFrame(() => setTimeout(run));

/** Runs when nothing else is left to do, or after so many milliseconds: for work that no finger has to wait for. */
export const whenIdle = (run: () => void, timeout = 1000) =>
  void ('requestIdleCallback' in globalThis ? requestIdleCallback(run, { timeout }) : setTimeout(run));

/** So many milliseconds after a letter of a search, or after going into its field, the next letter may still come. */
const betweenLetters = 1000;
let lastLetter = Number.NEGATIVE_INFINITY;
const restOfTyping = () => lastLetter + betweenLetters - performance.now();
// Only in a browser does a letter wait for the app's own code before it shows.
if ('document' in globalThis) {
  const note = ({ target }: Event) => {
    // Whoever fills in a form wants its next screen at once.
    if (target instanceof HTMLInputElement && target.enterKeyHint === 'search') lastLetter = performance.now();
  };
  for (const sign of ['focusin', 'input']) document.addEventListener(sign, note, true);
}

const pause = (milliseconds: number) => new Promise<void>((goOn) => setTimeout(goOn, milliseconds));

/** For so many milliseconds all else waits for a part that doesn't come. */
const patience = 5000;
/** Gives the part, or nothing once it has failed or is late. */
export const endOf = <Part>(fetched: Promise<Part>) =>
  new Promise<Part | undefined>((end) => {
    const timer = setTimeout(end, patience, undefined);
    fetched.then(end, () => end(undefined)).finally(() => clearTimeout(timer));
  });

/** How many parts are still to come: those for which somebody waits, and others that the open screen would show. */
const due = { first: 0, seen: 0 };
const counted = <Part>(kind: keyof typeof due, fetched: Promise<Part>) => {
  due[kind]++;
  endOf(fetched).then(() => due[kind]--);
  return fetched;
};

const until = async (isQuiet: () => boolean) => {
  while (!isQuiet()) await pause(50);
};
/** Nothing else takes the line from what comes first. */
export const untilFirstIsThere = () => until(() => due.first === 0);
/** Answers to work on would keep the letters of a search waiting as well. */
export const untilFingersRest = () => until(() => due.first === 0 && restOfTyping() <= 0);
/** Neither does code or data for later, also not from what is still missing on the screen. */
export const untilNobodyWaits = () => until(() => due.first === 0 && due.seen === 0 && restOfTyping() <= 0);

/** Keeps code and data for later waiting, until the function that it gives is called. */
export const holdLater = () => {
  due.seen++;
  return () => void due.seen--;
};

/** Fetches what somebody waits for, as after a press: code or data, before all other. */
export const fetchFirst = <Part>(fetchPart: () => Promise<Part>) => counted('first', fetchPart());

/** A phone has all code already: there, none waits for what is still on the line. */
const comesByLine = 'document' in globalThis;

let lastSeen: Promise<unknown> = Promise.resolve();

/** Fetches code of what can be seen on the open screen: one part after the other, or a press had nothing of a weak line. */
export const fetchSeen = <Code>(fetchCode: () => Promise<Code>) => {
  const turn = comesByLine ? lastSeen.then(untilFirstIsThere) : lastSeen;
  const fetched = turn.then(fetchCode);
  lastSeen = turn.then(() => endOf(fetched));
  return counted('seen', fetched);
};

type Part = () => Promise<unknown>;
const later = { unseen: [] as Part[], next: [] as Part[] };
let isFetching = false;

/** One part after the other, when nothing else is left to do: several at once keep a press waiting. */
const fetchLater = async () => {
  if (isFetching) return;
  isFetching = true;
  while (later.unseen.length || later.next.length) {
    if (comesByLine) await untilNobodyWaits();
    await new Promise<void>((begin) => whenIdle(begin, 200));
    await endOf((later.unseen.shift() ?? later.next.shift())!());
  }
  isFetching = false;
};

/** Fetches code that works unseen, once all that can be seen is there. */
export const fetchUnseen = <Code>(fetchCode: () => Promise<Code>) =>
  new Promise<Code>((resolve, reject) => {
    later.unseen.push(() => fetchCode().then(resolve, reject));
    fetchLater();
  });

/** Fetches what the open screen leads to, after all else, but before what former ones lead to. */
export const fetchNext = (parts: readonly Part[]) => {
  later.next.unshift(...parts);
  fetchLater();
};
