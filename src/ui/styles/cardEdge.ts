import type { Palette } from '@/ui/theme/palette';
import { Containers } from './containers';

/** What sets a card off from its ground. */
export const cardEdge = (theme: Palette) =>
  ({ borderWidth: 1, borderRadius: 12, borderColor: theme.borderTertiary }) as const;

/** A card that shows one thing: its picture or icon, what it is, and what can be done with it, side by side. */
export const cardRow = (theme: Palette) =>
  ({ ...cardEdge(theme), ...Containers.rowStartCenter, gap: 12, padding: 12 }) as const;
