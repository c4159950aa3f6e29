import { perWorld, type World } from './world';

const changes = perWorld(() => new Map<string, object>());

/** What a service takes in that world now: `atNewPrice(world, 'credit-3', option)`. */
export const atNewPrice = <Terms extends object>(world: World, name: string, terms: Terms): Terms => ({
  ...terms,
  ...changes(world).get(name),
});

/** For those who steer the world: a fee or a price has changed. */
export const changePrice = (world: World, name: string, fields: object) => {
  changes(world).set(name, fields);
  return fields;
};
