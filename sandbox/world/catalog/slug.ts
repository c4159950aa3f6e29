/** Writes a name in the way that ids and addresses need: "Kanto Supply" becomes "kanto-supply". */
export const slug = (name: string) => name.toLowerCase().replace(/\W+/g, '-');
