import { Dimensions, UIManager } from 'react-native';

/** Sets the page's language, for screen readers. */
export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language;
};

/** Sets the colour beside the app in a wide window, and the colour of the scrollbars. */
export const setPageGround = (color: string, isLight: boolean) => {
  const { style } = document.documentElement;
  style.background = color;
  style.colorScheme = isLight ? 'light' : 'dark';
};

// The page shows the app in a column as wide as a phone (public/index.html). So the app must use the width of the
// column, not of the window.
const column = document.documentElement;
const narrow = ({ window }: { window: { width: number } }) => {
  window.width = Math.min(window.width, column.offsetWidth);
};
Dimensions.addEventListener('change', narrow);
narrow({ window: Dimensions.get('window') });

// Positions are measured from the column's left edge, not from the window's.
const measureInWindow = UIManager.measureInWindow.bind(UIManager);
UIManager.measureInWindow = (node, tell) =>
  measureInWindow(node, (left, ...rest) => tell(left - column.offsetLeft, ...rest));
