import {
  createContext,
  createElement,
  type PropsWithChildren,
  useContext,
  useEffect,
  useMemo,
  useSyncExternalStore,
} from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { nativeBridge } from '@/core/nativeBridge';
import { envConfig } from '@/core/settings/envConfig';
import { setPageGround } from '@/platform/views/page';
import { appThemes, DEFAULT_LIGHT, defaultLoadingAnimation, KEY_ACCOUNTS, loadingAnimations } from './editionThemes';
import type { Palette } from './palette';
import { defaultDark } from './palettes/defaultDark';
import { themeImages } from './themeImages';

const { DEFAULT_BUILD_THEME, DEFAULT_ASSET_FOLDER } = envConfig;

const storedTheme = () => {
  const id = String(keyValueStore.get(storageKeys.USER_THEME));
  return id in appThemes ? id : DEFAULT_BUILD_THEME;
};

let themeId = storedTheme();
const listeners = new Set<() => void>();
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Shows a theme and stores the choice. An unknown id shows the light theme. */
export const changeTheme = (id: string = DEFAULT_BUILD_THEME) => {
  themeId = id in appThemes ? id : DEFAULT_LIGHT;
  keyValueStore.set(storageKeys.USER_THEME, id);
  nativeBridge.nativeSavePreferences({ is_key_account: id === KEY_ACCOUNTS });
  for (const listener of [...listeners]) listener();
};

interface ImageName {
  imageFile?: string;
}
export const getFallbackAsset = ({ imageFile = '' }: ImageName) => themeImages[DEFAULT_ASSET_FOLDER]?.[imageFile];
/** The current theme's version of a picture. If the theme has none, this returns the default theme's version. */
export const getAsset = ({ imageFile = '' }: ImageName) =>
  themeImages[themeId]?.[imageFile] ?? getFallbackAsset({ imageFile });

const getPalette = (): Palette => appThemes[themeId] ?? defaultDark;

/** True if the theme has white backgrounds. White text would be invisible on them. */
export const isLight = ({ surface }: Palette) => surface === '#FFFFFF';
export const isLightTheme = () => isLight(getPalette());

export const getLoadingAnimation = () => loadingAnimations[themeId] ?? defaultLoadingAnimation;

export const ThemeContext = createContext<{ theme: Palette }>({ theme: getPalette() });

/** Draws its children again when the theme changes. */
export const ThemeContextProvider = ({ children }: PropsWithChildren) => {
  const theme = useSyncExternalStore(subscribe, getPalette, getPalette);
  const value = useMemo(() => ({ theme }), [theme]);
  useEffect(() => setPageGround(theme.backgroundColor, isLight(theme)), [theme]);
  return createElement(ThemeContext.Provider, { value }, children);
};

export const useTheme = () => useContext(ThemeContext).theme;
