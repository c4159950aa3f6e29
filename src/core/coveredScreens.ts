import { onSignedOut } from './session';

const keepers: { keep: () => unknown; goOn: (kept: never) => void }[] = [];
/**
 * One entry for each link that has opened a screen over other screens. `screens` has the keys of the covered screens.
 * `kept` has the values that these screens need when the owner comes back to them.
 */
let covered: { screens: readonly string[]; kept: readonly unknown[] }[] = [];
onSignedOut(() => {
  covered = [];
});

/**
 * If several links have covered the screen, this returns the entry of the first one, because that entry has the values
 * that the screen used.
 */
const coverOf = (screen = '') => covered.find(({ screens }) => screens.includes(screen));

/**
 * Saves a value, such as the current purchase, when a link opens a screen over other screens. `keep` returns the value
 * to save. When the owner comes back to one of the covered screens, `goOn` gets the saved value.
 *
 * Returns two functions: `at` returns the saved value for one screen, and `all` returns the saved values for several
 * screens. Both take the keys of the screens.
 */
export const keepWhileCovered = <Kept>(keep: () => Kept, goOn: (kept: Kept) => void) => {
  const place = keepers.push({ keep, goOn }) - 1;
  return {
    at: (screen?: string) => coverOf(screen)?.kept[place] as Kept | undefined,
    all: (open: readonly string[]) =>
      covered.flatMap(({ screens, kept }) => (screens.some((key) => open.includes(key)) ? [kept[place] as Kept] : [])),
  };
};

/** Call it when a link has opened a screen over others. Saves the values of the covered `screens`, a list of keys. */
export const coverByLink = (screens: readonly string[]) => {
  const kept = keepers.map(({ keep }) => keep());
  // From the earlier entries, remove the screens that aren't covered any more.
  const stillCovered = covered.map((earlier) => ({
    ...earlier,
    screens: earlier.screens.filter((screen) => screens.includes(screen)),
  }));
  covered = [...stillCovered, { screens, kept }].filter((cover) => cover.screens.length);
};

/** Restores the saved values of a covered screen. Call it with the screen's key when the screen comes to the front. */
export const goOnAt = (screen?: string) => {
  const first = coverOf(screen);
  if (!first) return;
  covered = covered.slice(0, covered.indexOf(first));
  for (const [place, { goOn }] of keepers.entries()) goOn(first.kept[place] as never);
};
