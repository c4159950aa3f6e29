import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { createTexts } from '@/core/texts';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { useTheme } from '@/ui/theme/themeContext';

const texts = createTexts({
  OFFLINE: [
    'Walang internet. Magbubukas ang app pagbalik ng connection.',
    'No internet. The app opens once you are connected again.',
  ],
});

const patience = 250;

/** An empty page first: most screens are there before anyone would read a loader. */
export const ScreenWaiting = ({ isOffline = false }: { isOffline?: boolean }) => {
  const theme = useTheme();
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), patience);
    return () => clearTimeout(timer);
  }, []);
  if (!isLong) return <View style={{ flex: 1, backgroundColor: theme.surface }} />;
  return (
    <ZTLoader
      loadingText={isOffline ? texts.OFFLINE : ''}
      textStyles={{ textAlign: 'center', paddingHorizontal: 24, color: theme.textMid }}
    />
  );
};
