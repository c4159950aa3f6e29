import { uniqueId } from '@/platform/device/uniqueId';

const isInButton = (words: Element) => words.closest('button, [role=button]');

/**
 * Pass it as the `ref` of a window's content. It makes the first words there the window's name for screen readers,
 * unless the window has a name.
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
