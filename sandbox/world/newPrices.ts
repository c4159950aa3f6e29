import { perWorld, type World } from './world';

const changes = perWorld(() => new Map<string, object>());

/** The current prices and fees of a service in that world: `atNewPrice(world, 'credit-3', option)`. */
export const atNewPrice = <Terms extends object>(world: World, name: string, terms: Terms): Terms => ({
  ...terms,
  ...changes(world).get(name),
});

/** Changes a fee or a price. Used by the control path. */
export const changePrice = (world: World, name: string, fields: object) => {
  changes(world).set(name, fields);
  return fields;
};
