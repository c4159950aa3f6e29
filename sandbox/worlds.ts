import { World } from './world/world';

export const worldCookie = 'storeline_world';
const worlds = new Map<string, World>();
const mostKept = 200;

/**
 * The world of that name. If there is none, it is made. If there are too many, the one that nobody has used for longest
 * goes.
 */
export const worldNamed = (id: string) => {
  const world = worlds.get(id) ?? new World(id);
  worlds.delete(id);
  worlds.set(id, world);
  if (worlds.size > mostKept) worlds.delete(worlds.keys().next().value as string);
  return world;
};

export const resetWorld = (id: string) => {
  worlds.delete(id);
  return worldNamed(id);
};

const inPath = /^\/world\/([\w-]+)(?=\/)/;

/** The path of a request without the world's name. If joined addresses have left two slashes, it has only one. */
export const pathBelowWorld = (url: string) => new URL(url).pathname.replace(/\/{2,}/g, '/').replace(inPath, '');

/**
 * The world of the caller. The app sends no cookies to its services, so their address names the world. Pages have a
 * cookie.
 */
export const worldIdOf = (request: Request) =>
  inPath.exec(new URL(request.url).pathname)?.[1] ??
  new RegExp(`${worldCookie}=([\\w-]+)`).exec(request.headers.get('cookie') ?? '')?.[1];
