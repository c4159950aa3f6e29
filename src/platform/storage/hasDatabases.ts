/**
 * Whether an earlier run may have left a database. A phone finds out quickest by opening it, so this is always true.
 */
export const hasDatabases = async () => true;
