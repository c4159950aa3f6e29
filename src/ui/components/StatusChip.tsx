import { Text } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';

/** White words can be read on these colours in both themes. */
const grounds = { good: '#04705F', waiting: '#8A5600', trouble: '#C20E37' };
export type StatusKind = keyof typeof grounds;

interface StatusChipProps {
  label: string;
  kind: StatusKind;
}

export const StatusChip = ({ label, kind }: StatusChipProps) => (
  <Text style={[chip, { backgroundColor: grounds[kind] }]}>{label}</Text>
);

const chip = {
  ...Typography.semiBoldText,
  ...TextSize.note,
  flexShrink: 0,
  paddingVertical: 2,
  paddingHorizontal: 8,
  borderRadius: 10,
  overflow: 'hidden',
} as const;
