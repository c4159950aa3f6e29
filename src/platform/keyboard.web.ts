/** A browser tells nothing of its keyboard; this much of the page is lost only to one. */
const leastKeyboardHeight = 150;

/** Reports true when the on-screen keyboard shows and false when it hides. */
export const onKeyboardChange = (listener: (isShown: boolean) => void) => {
  const page = window.visualViewport;
  let isShown = false;
  let fullHeight = page?.height ?? 0;
  let width = page?.width;
  const onResize = () => {
    if (!page) return;
    fullHeight = page.width === width ? Math.max(fullHeight, page.height) : page.height;
    width = page.width;
    const isNowShown = fullHeight - page.height > leastKeyboardHeight && matchMedia('(pointer: coarse)').matches;
    if (isNowShown !== isShown) listener(isNowShown);
    isShown = isNowShown;
  };
  page?.addEventListener('resize', onResize);
  return () => page?.removeEventListener('resize', onResize);
};

export const dismissKeyboard = () => {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
};
