/** On a phone, the quickest way to find a database is to open it. So this is always true. */
export const hasDatabases = async () => true;
