/**
 * Whether an earlier run may have left a database. On a phone, opening the database is the quickest way to find out, so
 * this is always true.
 */
export const hasDatabases = async () => true;
