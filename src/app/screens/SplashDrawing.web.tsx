import { useLayoutEffect } from 'react';
import { envConfig } from '@/core/settings/envConfig';
import { useTheme } from '@/ui/theme/themeContext';

/**
 * Keeps the splash that the page already shows (public/index.html), because drawing a new one would delay the first
 * screen. The page shows the same splash for each theme and edition, so this sets the colours and the name.
 */
export const SplashDrawing = () => {
  const { surface, textHigh, primaryBase } = useTheme();
  useLayoutEffect(() => {
    const splash = document.getElementById('splash')!;
    splash.style.cssText = `background: ${surface}; color: ${textHigh}`;
    splash.querySelector('rect')!.style.fill = primaryBase;
    splash.querySelector('span')!.textContent = envConfig.app;
    return () => {
      splash.style.display = 'none';
    };
  }, []);
  return null;
};
