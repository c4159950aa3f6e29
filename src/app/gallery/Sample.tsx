import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';

export const Sample = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={{ gap: 8 }}>
    <Text style={{ ...Typography.regularText, fontSize: 11, color: useTheme().textLow }}>{name}</Text>
    {children}
  </View>
);
