/**
 * For several requests about the same thing, so that a late answer to an earlier request doesn't undo a newer one. Call
 * the returned function when a request is sent.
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
