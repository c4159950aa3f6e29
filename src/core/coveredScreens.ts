import { onSignedOut } from './session';

const keepers: { keep: () => unknown; goOn: (kept: never) => void }[] = [];
/**
 * One entry for each link that has opened over other screens. `screens` has the keys of these screens. `kept` has the
 * values that the `keep` functions returned at that moment.
 */
let covered: { screens: readonly string[]; kept: readonly unknown[] }[] = [];
onSignedOut(() => {
  covered = [];
});

/**
 * The entry of the first link that covered this screen. This entry has the values that the screen used. Later entries
 * may have the values of other screens.
 */
const coverOf = (screen = '') => covered.find(({ screens }) => screens.includes(screen));

/**
 * Keeps a value, such as the current purchase, for screens that a link covers. When the link opens, `keep` returns the
 * value. When the owner comes back to a covered screen, `goOn` gets this value.
 *
 * The result has two functions. `at` takes the key of a covered screen, and returns the value that is kept for it.
 * `all` takes the keys of all open screens, and returns all values that are kept for them.
 */
export const keepWhileCovered = <Kept>(keep: () => Kept, goOn: (kept: Kept) => void) => {
  const place = keepers.push({ keep, goOn }) - 1;
  return {
    at: (screen?: string) => coverOf(screen)?.kept[place] as Kept | undefined,
    all: (open: readonly string[]) =>
      covered.flatMap(({ screens, kept }) => (screens.some((key) => open.includes(key)) ? [kept[place] as Kept] : [])),
  };
};

/** Call it when a link has opened a screen. `screens` has the keys of all earlier screens, except for the tabs. */
export const coverByLink = (screens: readonly string[]) => {
  const kept = keepers.map(({ keep }) => keep());
  // Remove screens that aren't covered any more: they have closed, or this link has brought them to the front.
  const stillCovered = covered.map((earlier) => ({
    ...earlier,
    screens: earlier.screens.filter((screen) => screens.includes(screen)),
  }));
  covered = [...stillCovered, { screens, kept }].filter((cover) => cover.screens.length);
};

/** Call it with the key of a screen when the screen comes to the front. */
export const goOnAt = (screen?: string) => {
  const first = coverOf(screen);
  if (!first) return;
  covered = covered.slice(0, covered.indexOf(first));
  for (const [place, { goOn }] of keepers.entries()) goOn(first.kept[place] as never);
};
