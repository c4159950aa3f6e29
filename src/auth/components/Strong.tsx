import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';

/** Bold words in the size of the text around them. `isFigure` also gives them the accent colour. */
export const Strong = ({ isFigure = false, children }: { isFigure?: boolean; children: ReactNode }) => {
  const { accentText, textHigh } = useTheme();
  return (
    <Text style={{ fontFamily: Typography.boldText.fontFamily, color: isFigure ? accentText : textHigh }}>
      {children}
    </Text>
  );
};
