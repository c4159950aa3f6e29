import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';

/** The buttons below a screen or sheet, set off from what it holds. */
export const LinedFoot = ({ children }: { children: ReactNode }) => <View style={useStyles().foot}>{children}</View>;

const useStyles = createStyles((theme) => ({
  foot: {
    gap: 4,
    paddingTop: 12,
    paddingBottom: 16,
    paddingHorizontal: 14,
    borderTopWidth: 1,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
}));
