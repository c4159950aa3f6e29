/** Writes a name in the way that ids and URLs need: "Kanto Supply" becomes "kanto-supply". */
export const slug = (name: string) => name.toLowerCase().replace(/\W+/g, '-');
