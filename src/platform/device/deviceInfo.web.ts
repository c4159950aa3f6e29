/** A browser tells pages nothing that would set it apart. */
export const readDeviceId = (): string => '';
