import { World } from './world/world';

export const worldCookie = 'storeline_world';
const worlds = new Map<string, World>();
const mostKept = 200;

/** The world of that name, new when it is not known yet. The one unused for longest makes room. */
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

/** The address below the sandbox: without the world's name, and with one slash where joined addresses have two. */
export const pathBelowWorld = (url: string) => new URL(url).pathname.replace(/\/{2,}/g, '/').replace(inPath, '');

/** An address may name the world, since the app sends no cookies to its services; a page knows it by cookie. */
export const worldIdOf = (request: Request) =>
  inPath.exec(new URL(request.url).pathname)?.[1] ??
  new RegExp(`${worldCookie}=([\\w-]+)`).exec(request.headers.get('cookie') ?? '')?.[1];
