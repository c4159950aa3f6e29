import type { Palette } from '@/ui/theme/palette';
import { Containers } from './containers';

/** The border that separates a card from its background. */
export const cardEdge = (theme: Palette) =>
  ({ borderWidth: 1, borderRadius: 12, borderColor: theme.borderTertiary }) as const;

/** A card that shows one thing in a row: a picture or icon, its name, and its buttons. */
export const cardRow = (theme: Palette) =>
  ({ ...cardEdge(theme), ...Containers.rowStartCenter, gap: 12, padding: 12 }) as const;
