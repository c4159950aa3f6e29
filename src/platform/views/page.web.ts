import { Dimensions, UIManager } from 'react-native';

/** Screen readers and translators go by the language that the page names. */
export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language;
};

/** Beside the phone's column, a wide window shows this colour. */
export const setPageGround = (color: string) => {
  document.documentElement.style.background = color;
};

// The page keeps the app in a column as wide as a phone (public/index.html). Whoever measures the window, or a place in
// it, means that column.
const column = document.documentElement;
const narrow = ({ window }: { window: { width: number } }) => {
  window.width = Math.min(window.width, column.offsetWidth);
};
Dimensions.addEventListener('change', narrow);
narrow({ window: Dimensions.get('window') });

const measureInWindow = UIManager.measureInWindow.bind(UIManager);
UIManager.measureInWindow = (node, tell) =>
  measureInWindow(node, (left, ...rest) => tell(left - column.offsetLeft, ...rest));
