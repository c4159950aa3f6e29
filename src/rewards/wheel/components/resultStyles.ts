import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Of what comes after a spin. */
export const useResultStyles = createStyles((theme) => ({
  result: { alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  title: { ...Typography.boldText, fontSize: 24, lineHeight: 34, textAlign: 'center', color: theme.colorBGTextHigh },
  text: { ...Typography.regularText, fontSize: 15, lineHeight: 24, textAlign: 'center', color: theme.colorBGTextHigh },
  note: { ...Typography.regularText, fontSize: 11, lineHeight: 16, color: theme.colorBGTextHigh },
}));
