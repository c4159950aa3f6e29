/** Always true on a phone. There the app opens the database without a check, because opening it is quick. */
export const hasDatabases = async () => true;
