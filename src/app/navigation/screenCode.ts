import type { ComponentType } from 'react';
import { fetchNext } from '@/platform/device/idle';
import { type FeatureScreenProps, type LoadScreen, screens, stacks } from './plans';

const loaded = new WeakMap<LoadScreen, ComponentType<FeatureScreenProps>>();

export const loadedScreen = (load: LoadScreen) => loaded.get(load);

export const loadScreen = async (load: LoadScreen) => {
  const { default: Screen } = await load();
  loaded.set(load, Screen);
  return Screen;
};

/** `target` is the name of a screen or a stack. For a stack, this returns the screen that opens first in it. */
const firstScreenOf = (target: string): string => {
  const plan = stacks[target];
  return plan ? firstScreenOf(plan.routes[plan.firstRoute?.({}) ?? Object.keys(plan.routes)[0]!]!) : target;
};

/** Loads the code of a target before it is opened. If this fails, opening the target tries again. */
export const prepareScreen = async (target: string) => {
  const load = screens[firstScreenOf(target)];
  if (load && !loaded.has(load)) await loadScreen(load).catch(() => {});
};

export const prepareWhenIdle = (targets: readonly string[] = []) =>
  fetchNext(targets.map((target) => () => prepareScreen(target)));
