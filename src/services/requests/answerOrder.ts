/**
 * Stops a late answer from replacing a newer one, if several requests ask for the same data. Call the returned function
 * when you send a request. `isOutdated` is true if a newer answer is already there.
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
