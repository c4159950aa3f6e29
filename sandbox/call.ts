import { type Call, unauthenticated } from './service';
import { storeOfSession } from './world/account/tokens';
import { worldIdOf, worldNamed } from './worlds';

export const callOf = (request: Request): Call => {
  const world = worldNamed(worldIdOf(request) ?? 'default');
  const { headers } = request;
  const { origin, pathname } = new URL(request.url);
  return {
    world,
    headers,
    approved: false,
    origin,
    base: pathname.startsWith('/world/') ? `${origin}/world/${world.id}` : origin,
    get visitor() {
      return storeOfSession(world, headers);
    },
    get store() {
      const store = storeOfSession(world, headers);
      if (!store) throw unauthenticated();
      return store;
    },
  };
};
