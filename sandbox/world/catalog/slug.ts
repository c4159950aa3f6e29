/** A name as it stands in ids and addresses. */
export const slug = (name: string) => name.toLowerCase().replace(/\W+/g, '-');
