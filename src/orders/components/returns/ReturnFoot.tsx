import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';

/** What stands below the screens of a return, whatever they hold. */
export const ReturnFoot = ({ children }: { children: ReactNode }) => <View style={useStyles().foot}>{children}</View>;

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
