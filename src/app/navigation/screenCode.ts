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

/** The screen on which a place begins: a screen itself, or a stack. */
const firstScreenOf = (target: string): string => {
  const plan = stacks[target];
  return plan ? firstScreenOf(plan.routes[plan.firstRoute?.({}) ?? Object.keys(plan.routes)[0]!]!) : target;
};

/** Fetches the code of a place before it is opened. Opening it tries again what failed here. */
export const prepareScreen = async (target: string) => {
  const load = screens[firstScreenOf(target)];
  if (load && !loaded.has(load)) await loadScreen(load).catch(() => {});
};

export const prepareWhenIdle = (targets: readonly string[] = []) =>
  fetchNext(targets.map((target) => () => prepareScreen(target)));
