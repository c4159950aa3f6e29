import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';

/** The words in a field's box. Those that can't be changed still have to be read. */
export const fieldText = (theme: Palette) => ({
  text: { ...Typography.regularText, fontSize: 15, color: theme.lightBGHigh },
  placeholder: { color: theme.lightBGLow },
  disabled: { color: theme.textLow },
  cursor: { color: theme.primaryBase },
});
