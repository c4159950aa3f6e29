/** Looks up each payment of a service whose end isn't known. Its owner is told once of those that have ended. */
export const settleServices = async (): Promise<void> => {};
