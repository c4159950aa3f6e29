/**
 * Several requests can ask for the same data. A late answer to an earlier request must not replace a newer answer. Call
 * the returned function when you send a request. Its result tells whether the request's answer is outdated.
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
