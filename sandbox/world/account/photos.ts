import { perWorld, type World } from '../world';

/** The photos that stores have sent, by their file names. */
export const photosOf = perWorld(() => new Map<string, ArrayBuffer>());

export const photoAddress = (world: World, origin: string) => (name: string) =>
  `${origin}/world/${world.id}/pictures/stores/${name}`;
