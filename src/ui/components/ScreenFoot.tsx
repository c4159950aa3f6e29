import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';

interface ScreenFootProps {
  children: ReactNode;
  /** Draws a line above the foot, to separate the foot from a list. */
  isLined?: boolean;
}

/** The bottom part of a page, list or sheet, which doesn't scroll. It usually holds the main button. */
export const ScreenFoot = ({ children, isLined = false }: ScreenFootProps) => {
  const styles = useStyles();
  return <View style={[styles.foot, isLined && styles.lined]}>{children}</View>;
};

const useStyles = createStyles((theme) => ({
  foot: { gap: 12, paddingTop: 8, paddingBottom: 12, paddingHorizontal: 14, backgroundColor: theme.surface },
  lined: { paddingTop: 12, borderTopWidth: 1, borderColor: theme.borderTertiary },
}));
