/** Always empty, because browsers don't give pages an id of the device. */
export const readDeviceId = (): string => '';
