/**
 * A quarter of the values are below the returned one. The bench uses it because other programs on the machine can slow a
 * measurement down, but never make it faster. So the fast measurements say most about the app.
 */
export const lowerQuartile = (values: readonly number[]) => {
  const sorted = [...values].sort((one, other) => one - other);
  const place = (values.length - 1) / 4;
  const [below, above] = [sorted[Math.floor(place)]!, sorted[Math.ceil(place)]!];
  return below + (above - below) * (place % 1);
};
