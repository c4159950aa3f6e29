import { uniqueId } from '@/platform/device/uniqueId';

const isInButton = (words: Element) => words.closest('button, [role=button]');

/**
 * A `ref` for what fills a window over the screen: to screen readers its first words are its name, unless it has one.
 */
export const nameWindow = (content: unknown) => {
  const frame = (content as Element | null)?.closest('[aria-modal]');
  if (!frame || frame.hasAttribute('aria-label')) return;
  const texts = document.createTreeWalker(frame, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const { parentElement: words } = texts.currentNode;
    if (!words || isInButton(words)) continue;
    words.id ||= uniqueId();
    return frame.setAttribute('aria-labelledby', words.id);
  }
};
