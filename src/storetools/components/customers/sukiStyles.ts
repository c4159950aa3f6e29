import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export const useSukiStyles = createStyles((theme) => ({
  sukiTitle: { ...Typography.boldText, ...TextSize.page, flexShrink: 1, color: theme.textHigh },
  sukiHeaderPhone: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  sukiContainer: { gap: 4, paddingHorizontal: 14, paddingBottom: 12 },
  sukiFormContainer: { gap: 6, paddingTop: 4, paddingBottom: 16, paddingHorizontal: 14 },
  foot: { borderTopWidth: 1, borderTopColor: theme.borderTertiary, paddingTop: 4 },
  summary: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 44 },
  summaryLabel: { ...Typography.regularText, ...TextSize.row, flexShrink: 1, color: theme.textMid },
  summaryAmount: { ...Typography.boldText, ...TextSize.page, color: theme.textHigh },
  summaryCentavos: { fontSize: 16 },
  smallPrint: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
}));
