import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';

/** Stays in sight below a list: the screen's button, and what is to be read before it is pressed. */
export const ScreenFoot = ({ children }: { children: ReactNode }) => <View style={useStyles().foot}>{children}</View>;

const useStyles = createStyles((theme) => ({
  foot: { gap: 12, paddingTop: 8, paddingBottom: 12, paddingHorizontal: 14, backgroundColor: theme.surface },
}));
