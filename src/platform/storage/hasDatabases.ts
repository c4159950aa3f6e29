/** Always true on a phone. Only browsers check whether there is a database, because opening one is slow there. */
export const hasDatabases = async () => true;
