/**
 * For requests that tell of the same thing: what a later one has told isn't undone by the answer to an earlier one. Call
 * what this gives when a request leaves.
 */
export const answerOrder = () => {
  let latest = 0;
  let known = 0;
  return () => {
    const own = ++latest;
    return {
      isOutdated: () => own < known,
      markKnown: () => {
        known = Math.max(known, own);
      },
    };
  };
};
