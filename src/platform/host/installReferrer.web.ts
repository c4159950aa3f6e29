/** Always undefined, because a page isn't installed from a store. */
export const getInstallReferrer = async (): Promise<string | undefined> => undefined;
