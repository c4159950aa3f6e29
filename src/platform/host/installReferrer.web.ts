/** A page isn't installed. */
export const getInstallReferrer = async (): Promise<string | undefined> => undefined;
