import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export const useResultStyles = createStyles((theme) => ({
  result: { alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  title: { ...Typography.boldText, ...TextSize.page, textAlign: 'center', color: theme.colorBGTextHigh },
  text: { ...Typography.regularText, ...TextSize.lead, textAlign: 'center', color: theme.colorBGTextHigh },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.colorBGTextHigh },
}));
