import { View } from 'react-native';
import { createTexts } from '@/core/texts';
import { LongWait } from '@/ui/loaders/LongWait';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { useTheme } from '@/ui/theme/themeContext';

const texts = createTexts({
  OFFLINE: [
    'Walang internet. Magbubukas ang app pagbalik ng connection.',
    'No internet. The app opens once you are connected again.',
  ],
});

/** Shows an empty page first, because most screens open so fast that nobody could read a loader. */
export const ScreenWaiting = ({ isOffline = false }: { isOffline?: boolean }) => {
  const theme = useTheme();
  return (
    <LongWait before={<View style={{ flex: 1, backgroundColor: theme.surface }} />}>
      <ZTLoader
        loadingText={isOffline ? texts.OFFLINE : ''}
        textStyles={{ textAlign: 'center', paddingHorizontal: 24, color: theme.textMid }}
      />
    </LongWait>
  );
};
