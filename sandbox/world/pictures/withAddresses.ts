/** A list whose pictures the app can reach: they stand as paths of this server. */
export const withAddresses = <List>(list: List, origin: string): List =>
  JSON.parse(JSON.stringify(list).replaceAll('"/pictures/', `"${origin}/pictures/`));
