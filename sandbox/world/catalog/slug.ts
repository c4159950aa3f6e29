/** Writes a name as in ids and addresses: "Kanto Supply" becomes "kanto-supply". */
export const slug = (name: string) => name.toLowerCase().replace(/\W+/g, '-');
