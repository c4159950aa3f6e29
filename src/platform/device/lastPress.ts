let pressedAt = Number.POSITIVE_INFINITY;

/** Call this when the owner has pressed a button. */
export const notePress = () => {
  pressedAt = Date.now();
};

/** The time of the owner's last press, in milliseconds. */
export const lastPressAt = () => pressedAt;
