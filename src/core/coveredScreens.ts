import { onSignedOut } from './session';

const keepers: { keep: () => unknown; goOn: (kept: never) => void }[] = [];
/** The screens that links have covered, with one entry for each link. `kept` has the results of the keepers. */
let covered: { screens: readonly string[]; kept: readonly unknown[] }[] = [];
onSignedOut(() => {
  covered = [];
});

/** If several links have covered the screen, only the first entry has what belongs to it. */
const coverOf = (screen = '') => covered.find(({ screens }) => screens.includes(screen));

/**
 * Calls `keep` each time a link covers the open screens. When the owner is back on one of them, `goOn` gets the result
 * of `keep`. Until then, `at` gives this result for the key of a covered screen, and `all` gives all such results.
 */
export const keepWhileCovered = <Kept>(keep: () => Kept, goOn: (kept: Kept) => void) => {
  const place = keepers.push({ keep, goOn }) - 1;
  return {
    at: (screen?: string) => coverOf(screen)?.kept[place] as Kept | undefined,
    all: () => covered.map(({ kept }) => kept[place] as Kept),
  };
};

/** Call it when a link has opened a screen. `screens` has the keys of all earlier screens, except for the tabs. */
export const coverByLink = (screens: readonly string[]) => {
  const kept = keepers.map(({ keep }) => keep());
  // Some covered screens may have closed since, and the link may have brought one of them to the front.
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
