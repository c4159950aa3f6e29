let pressedAt = Number.POSITIVE_INFINITY;

/** Call this when the owner has pressed a button. */
export const notePress = () => {
  pressedAt = performance.now();
};

/** The time of the owner's last press. Compare it with `performance.now()`, because nobody can set that clock back. */
export const lastPressAt = () => pressedAt;
