const partsOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10));

/**
 * True if the installed version is older than the released one. False if the released version doesn't have exactly
 * three numbers.
 */
export const isOlderVersion = (installed: string, released: string) => {
  const [own, latest] = [partsOf(installed), partsOf(released)];
  if (latest.length !== 3) return false;
  const differing = [0, 1, 2].find((part) => own[part] !== latest[part]);
  return differing !== undefined && own[differing]! < latest[differing]!;
};
