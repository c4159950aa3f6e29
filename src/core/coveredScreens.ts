import { onSignedOut } from './session';

const keepers: { keep: () => unknown; goOn: (kept: never) => void }[] = [];
/** The screens that links have covered, with one entry for each link. `kept` has the results of the keepers. */
let covered: { screens: readonly string[]; kept: readonly unknown[] }[] = [];
onSignedOut(() => {
  covered = [];
});

/** A later link covers the same screens again. So the first entry has what belongs to them. */
const coverOf = (screen = '') => covered.findIndex(({ screens }) => screens.includes(screen));

/**
 * Calls `keep` each time a link covers the open screens. When the owner is back on one of them, `goOn` gets the result of
 * `keep`. Until then, the returned function gives this result for the key of a covered screen.
 */
export const keepUnderLinks = <Kept>(keep: () => Kept, goOn: (kept: Kept) => void) => {
  const place = keepers.push({ keep, goOn }) - 1;
  return (screen?: string) => covered[coverOf(screen)]?.kept[place] as Kept | undefined;
};

/** Call it when a link has opened a screen. `screens` has the keys of all other open screens, except for the tabs. */
export const coverByLink = (screens: readonly string[]) => {
  // The link may have brought one of the covered screens to the front. Others have been closed since.
  covered = covered
    .map((earlier) => ({ ...earlier, screens: earlier.screens.filter((screen) => screens.includes(screen)) }))
    .filter((earlier) => earlier.screens.length);
  covered.push({ screens, kept: keepers.map(({ keep }) => keep()) });
};

/** Call it with the key of a screen when the screen comes to the front. */
export const goOnAt = (screen?: string) => {
  const place = coverOf(screen);
  if (place < 0) return;
  const [{ kept } = { kept: [] }] = covered.splice(place);
  for (const [index, { goOn }] of keepers.entries()) goOn(kept[index] as never);
};
