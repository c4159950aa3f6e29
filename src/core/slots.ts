import type { ComponentType } from 'react';
import type { Feature, SlotName, Slots } from './feature';

let filled: NonNullable<Feature['slots']> = {};

/** The app calls this once, before the first screen, with the components that its features put into the slots. */
export const connectSlots = (slots: typeof filled) => {
  filled = slots;
};

/** The component that a feature has put into this slot, or undefined if there is none. */
export const slot = <S extends SlotName>(name: S): ComponentType<Slots[S]> | undefined => filled[name];
