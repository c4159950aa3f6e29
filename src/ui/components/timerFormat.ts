/** Keeps the last two characters, so "012" becomes "12". */
export const sliceTime = (time: string) => time.slice(-2);

/** 299 seconds -> "04" and "59" */
export const handleTimerFormat = (seconds = 0) => ({
  minutes: sliceTime(`0${Math.floor(seconds / 60)}`),
  seconds: sliceTime(`0${seconds % 60}`),
});
