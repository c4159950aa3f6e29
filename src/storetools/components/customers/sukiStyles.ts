import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** The look that the screens of the customer book share. */
export const useSukiStyles = createStyles((theme) => ({
  sukiTitle: { ...Typography.boldText, flexShrink: 1, fontSize: 24, lineHeight: 34, color: theme.textHigh },
  sukiHeaderPhone: { ...Typography.regularText, fontSize: 13, lineHeight: 18, color: theme.textMid },
  sukiContainer: { gap: 4, paddingHorizontal: 14, paddingBottom: 12 },
  sukiFormContainer: { gap: 6, paddingTop: 4, paddingBottom: 16, paddingHorizontal: 14 },
  foot: { borderTopWidth: 1, borderTopColor: theme.borderTertiary, paddingTop: 4 },
  summary: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 44 },
  summaryLabel: { ...Typography.regularText, flexShrink: 1, fontSize: 13, lineHeight: 18, color: theme.textMid },
  summaryAmount: { ...Typography.boldText, fontSize: 24, lineHeight: 34, color: theme.textHigh },
  summaryCentavos: { fontSize: 16 },
  smallPrint: { ...Typography.regularText, fontSize: 11, lineHeight: 16, color: theme.textLow },
}));
