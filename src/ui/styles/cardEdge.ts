import type { Palette } from '@/ui/theme/palette';

/** What sets a card off from its ground. */
export const cardEdge = (theme: Palette) =>
  ({ borderWidth: 1, borderRadius: 12, borderColor: theme.borderTertiary }) as const;
