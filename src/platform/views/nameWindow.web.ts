import { uniqueId } from '@/platform/device/uniqueId';

const isInButton = (words: Element) => words.closest('button, [role=button]');

/**
 * Names a dialog or sheet for screen readers, if it has no name yet. The name is its first text that isn't in a button.
 * Pass this function as the `ref` of the dialog's content.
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
