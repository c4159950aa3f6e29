import { useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { setPageGround } from '@/platform/views/page';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Typography } from '@/ui/styles/typography';
import { themePalettes } from '@/ui/theme/editionThemes';
import { isLight, ThemeContext } from '@/ui/theme/themeContext';
import { samples } from './samples';

type PaletteName = keyof typeof themePalettes;

const address = new URLSearchParams(globalThis.location?.search);

const Choice = ({ label, isChosen, onPress }: { label: string; isChosen: boolean; onPress: () => void }) => (
  <TouchableOpacity onPress={onPress} style={{ padding: 6 }} accessibilityRole="button">
    <Text style={{ ...Typography.semiBoldText, color: isChosen ? '#D84009' : '#877E92' }}>{label}</Text>
  </TouchableOpacity>
);

/**
 * Every component of the kit in every state. A development build shows it at `?gallery`;
 * `?gallery=Buttons&palette=defaultLight` opens one page.
 */
export const Gallery = () => {
  const [page, setPage] = useState(address.get('gallery') || Object.keys(samples)[0]!);
  const [palette, setPalette] = useState((address.get('palette') ?? 'defaultDark') as PaletteName);
  const theme = themePalettes[palette];
  useEffect(() => setPageGround(theme.backgroundColor, isLight(theme)), [theme]);
  const Page = samples[page];
  return (
    <Provider store={store}>
      <ThemeContext.Provider value={{ theme }}>
        <SafeAreaProvider style={{ backgroundColor: theme.surface }}>
          <View style={{ flexDirection: 'row', flexWrap: 'wrap', borderBottomWidth: 1, borderColor: theme.border }}>
            {Object.keys(samples).map((name) => (
              <Choice key={name} label={name} isChosen={name === page} onPress={() => setPage(name)} />
            ))}
            {(Object.keys(themePalettes) as PaletteName[]).map((name) => (
              <Choice key={name} label={name} isChosen={name === palette} onPress={() => setPalette(name)} />
            ))}
          </View>
          <ScrollView contentContainerStyle={{ padding: 14, gap: 16 }}>
            {Page ? <Page key={palette} /> : null}
          </ScrollView>
        </SafeAreaProvider>
      </ThemeContext.Provider>
    </Provider>
  );
};
