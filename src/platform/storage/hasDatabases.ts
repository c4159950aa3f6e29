/** Always true on a phone. Opening a database is the quickest way to find out whether it exists there. */
export const hasDatabases = async () => true;
