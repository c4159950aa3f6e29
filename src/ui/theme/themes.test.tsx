import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { appThemes, KEY_ACCOUNTS, NURO, THEMES } from './editionThemes';
import type { Palette } from './palette';
import { changeTheme, getAsset, isLightTheme, ThemeContextProvider, useTheme } from './themeContext';
import { imageAssetNames } from './themeImages';

const luminance = (color: string) => {
  const [red, green, blue] = [1, 3, 5].map((at) => {
    const part = Number.parseInt(color.slice(at, at + 2), 16) / 255;
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  }) as [number, number, number];
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};
const contrast = (one: string, other: string) => {
  const [light, dark] = [luminance(one), luminance(other)].sort((a, b) => b - a) as [number, number];
  return (light + 0.05) / (dark + 0.05);
};

type Role = keyof Palette;
/** Each entry has some text colours, and the backgrounds on which the app uses them. */
const grounds: [words: Role[], on: Role[]][] = [
  [
    ['textHigh', 'textMid', 'textLow'],
    ['surface', 'backgroundColor', 'highlight'],
  ],
  [['textPrimary'], ['surface', 'backgroundColor', 'highlight', 'primaryBG', 'primaryBG2Color']],
  [
    ['accentText', 'warningText', 'errorText'],
    ['surface', 'backgroundColor'],
  ],
  [['primaryBase'], ['surface']],
  [['colorBGTextHigh'], ['primaryBase', 'primaryDark', 'accentBase', 'accentDark']],
  [
    ['lightBGHigh', 'lightBGMid', 'lightBGLow'],
    ['colorBGTextHigh', 'lightSecondaryBGDisabled', 'iconLightBG'],
  ],
  [['primaryDark'], ['iconLightBG']],
];

test.each(THEMES)('words can be read in %s', (id) => {
  const theme = appThemes[id]!;
  const faint = grounds.flatMap(([words, on]) =>
    words.flatMap((word) =>
      on
        .map((ground) => ({ word, ground, ratio: contrast(String(theme[word]), String(theme[ground])) }))
        .filter(({ ratio }) => ratio < 4.5),
    ),
  );
  expect(faint).toEqual([]);
});

const Name = () => <Text>{useTheme().theme_name}</Text>;

test('a new theme shows at once and is stored, and an unknown one shows the light theme', () => {
  render(
    <ThemeContextProvider>
      <Name />
    </ThemeContextProvider>,
  );
  expect(screen.getByText('Zentaro')).toBeTruthy();
  act(() => changeTheme(KEY_ACCOUNTS));
  expect(screen.getByText('Zentaro Halvo')).toBeTruthy();
  expect(isLightTheme()).toBe(false);
  act(() => changeTheme(NURO));
  expect(screen.getByText('Nuro')).toBeTruthy();
  act(() => changeTheme('spring'));
  expect(screen.getByText('Zentaro')).toBeTruthy();
  expect([isLightTheme(), keyValueStore.get(storageKeys.USER_THEME)]).toEqual([true, 'spring']);
});

test('a picture that the theme lacks comes from the build', () => {
  changeTheme(NURO);
  expect(getAsset({ imageFile: imageAssetNames.DEFAULT_BANNER })).toBeTruthy();
  expect(getAsset({ imageFile: 'none.png' })).toBeUndefined();
});
