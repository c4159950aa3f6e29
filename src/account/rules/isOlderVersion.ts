const partsOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10));

/** Whether the installed version comes before the released one. A release of other than three parts says nothing. */
export const isOlderVersion = (installed: string, released: string) => {
  const [own, latest] = [partsOf(installed), partsOf(released)];
  if (latest.length !== 3) return false;
  const differing = [0, 1, 2].find((part) => own[part] !== latest[part]);
  return differing !== undefined && own[differing]! < latest[differing]!;
};
