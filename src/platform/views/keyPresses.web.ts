const ownKeys = 'a, button, input, select, textarea';

/** Browsers let Enter and Space press only their own buttons. So this also presses the app's choices, tabs and links. */
const press = (event: KeyboardEvent) => {
  const { key, target, repeat } = event;
  if (!['Enter', ' '].includes(key) || !(target instanceof HTMLElement) || target.matches(ownKeys)) return;
  // Otherwise react-native-web hears Enter, too. It would even press the area beside a dialog, which has the focus when
  // the dialog opens.
  event.stopPropagation();
  if (target.tabIndex < 0) return;
  event.preventDefault();
  if (!repeat) target.click();
};
addEventListener('keydown', press, true);
