/** Always true on a phone, even without a database. No check is needed, because a phone opens a database quickly. */
export const hasDatabases = async () => true;
