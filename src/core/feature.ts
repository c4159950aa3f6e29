import type { Reducer } from '@reduxjs/toolkit';
import type { ComponentType, PropsWithChildren } from 'react';
import type { ScreenName, Screens, StackName } from './routes';

/** A link into the app: its command's parameters, as they stood in the address. */
export interface Link {
  id?: string;
  category?: string;
  query?: string;
  merchant_id?: string;
  source?: string;
  subcat_id?: string;
  title?: string;
  [parameter: string]: string | undefined;
}

/** What the kit shows without knowing the feature behind it. Features add to it as to Screens. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Slots {}
export type SlotName = keyof Slots & string;

/** The calls of a signed-in start. src/app/startUp.ts fixes their order. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface StartUpSteps {}
export type StartUpStep = keyof StartUpSteps & string;

export interface FeatureSlice {
  slice: { reducerPath: string; reducer: Reducer };
  saved?: true | { except: readonly string[] };
  /** What a saved state becomes when the app starts again. */
  restore?: (saved: Readonly<Record<string, unknown>>) => Readonly<Record<string, unknown>>;
  outlivesSignOut?: true;
}

/** All that the app takes from a feature. Only src/app/features.ts imports these. */
export interface Feature {
  screens?: { [N in ScreenName]?: () => Promise<{ default: ComponentType<{ route: { params: Screens[N] } }> }> };
  stacks?: { [N in StackName]?: Record<string, ScreenName> };
  state?: readonly FeatureSlice[];
  useStartUp?: () => Partial<Record<StartUpStep, () => void>>;
  links?: Record<string, (link: Link) => void>;
  frame?: readonly ComponentType[];
  providers?: readonly ComponentType<PropsWithChildren>[];
  slots?: { [S in SlotName]?: ComponentType<Slots[S]> };
  onSignOut?: () => void;
}
