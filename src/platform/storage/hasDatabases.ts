/** Whether an earlier run may have left a database. On a phone, opening it is the quickest way to know. */
export const hasDatabases = async () => true;
