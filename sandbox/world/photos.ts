import { perWorld } from './world';

/** The photos that stores have sent, by their file names. */
export const photosOf = perWorld(() => new Map<string, ArrayBuffer>());
