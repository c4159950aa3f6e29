import type { ComponentType } from 'react';
import type { Feature, SlotName, Slots } from './feature';

let filled: NonNullable<Feature['slots']> = {};

/** The app hands over what its features put into the slots, before the first screen. */
export const connectSlots = (slots: typeof filled) => {
  filled = slots;
};

/** What a feature shows at this place; undefined when no feature has anything for it. */
export const slot = <S extends SlotName>(name: S): ComponentType<Slots[S]> | undefined => filled[name];
