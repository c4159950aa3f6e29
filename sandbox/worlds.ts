import { World } from './world/world';

export const worldCookie = 'storeline_world';
const worlds = new Map<string, World>();
const mostKept = 200;

/**
 * Finds or makes the world with this name. If there are too many worlds, removes the one that hasn't been used for the
 * longest time.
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

/** The path of a request without the part that names the world. Two slashes in a row become one. */
export const pathBelowWorld = (url: string) => new URL(url).pathname.replace(/\/{2,}/g, '/').replace(inPath, '');

/**
 * The name of the world to which a request belongs. A request of the app has the name in its URL, because the app on a
 * phone sends no cookies. A request for a page has the name in a cookie.
 */
export const worldIdOf = (request: Request) =>
  inPath.exec(new URL(request.url).pathname)?.[1] ??
  new RegExp(`${worldCookie}=([\\w-]+)`).exec(request.headers.get('cookie') ?? '')?.[1];
