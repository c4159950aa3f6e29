import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';

/** The text styles of fields. A disabled text must still be easy to read. */
export const fieldText = (theme: Palette) => ({
  text: { ...Typography.regularText, fontSize: 15, color: theme.lightBGHigh },
  placeholder: { color: theme.lightBGLow },
  disabled: { color: theme.textLow },
  cursor: { color: theme.primaryBase },
});
