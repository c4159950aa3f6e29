import type { Palette } from '@/ui/theme/palette';
import { Containers } from './containers';

/** The border that separates a card from its background. */
export const cardEdge = (theme: Palette) =>
  ({ borderWidth: 1, borderRadius: 12, borderColor: theme.borderTertiary }) as const;

/** The style of a card with a picture or icon, a name and buttons, all in one row. */
export const cardRow = (theme: Palette) =>
  ({ ...cardEdge(theme), ...Containers.rowStartCenter, gap: 12, padding: 12 }) as const;
