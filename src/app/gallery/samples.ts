import type { ComponentType } from 'react';
import { Buttons } from './Buttons';
import { Icons } from './Icons';

/** The pages of the gallery. */
export const samples: Record<string, ComponentType> = { Buttons, Icons };
