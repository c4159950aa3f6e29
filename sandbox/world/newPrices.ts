import { perWorld, type World } from './world';

const changes = perWorld(() => new Map<string, object>());

/**
 * Returns the terms of a service, with the prices and fees that a test has changed.
 * For example `atNewPrice(world, 'credit-3', option)`.
 */
export const atNewPrice = <Terms extends object>(world: World, name: string, terms: Terms): Terms => ({
  ...terms,
  ...changes(world).get(name),
});

/** For tests. Changes prices or fees of a service from now on. */
export const changePrice = (world: World, name: string, fields: object) => {
  changes(world).set(name, fields);
  return fields;
};
