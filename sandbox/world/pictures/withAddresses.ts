/** Puts the URL of the sandbox in front of each path of a picture, so that the app can load the pictures. */
export const withAddresses = <List>(list: List, origin: string): List =>
  JSON.parse(JSON.stringify(list).replaceAll('"/pictures/', `"${origin}/pictures/`));
