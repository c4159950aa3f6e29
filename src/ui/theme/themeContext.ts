import { createContext, useContext } from 'react';
import type { Palette } from './palette';
import { defaultDark } from './palettes/defaultDark';

export const ThemeContext = createContext<{ theme: Palette }>({ theme: defaultDark });

export const useTheme = () => useContext(ThemeContext).theme;
