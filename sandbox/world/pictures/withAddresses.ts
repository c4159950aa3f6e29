/** Adds the address of this server to the pictures in a list, so that the app can load them. */
export const withAddresses = <List>(list: List, origin: string): List =>
  JSON.parse(JSON.stringify(list).replaceAll('"/pictures/', `"${origin}/pictures/`));
