import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';

interface ScreenFootProps {
  children: ReactNode;
  /** A line sets it off from a list that ends right above it. */
  isLined?: boolean;
}

/** Stays in sight below a page, a list or a sheet: the button, and what is to be read before it is pressed. */
export const ScreenFoot = ({ children, isLined = false }: ScreenFootProps) => {
  const styles = useStyles();
  return <View style={[styles.foot, isLined && styles.lined]}>{children}</View>;
};

const useStyles = createStyles((theme) => ({
  foot: { gap: 12, paddingTop: 8, paddingBottom: 12, paddingHorizontal: 14, backgroundColor: theme.surface },
  lined: { paddingTop: 12, borderTopWidth: 1, borderColor: theme.borderTertiary },
}));
