import { fontFamily } from '@/platform/views/fonts';
import { readingTime, type ToastKind, type ToastOptions } from './toastOptions';

/** Banners appear at the top of the page, because buttons and the keyboard are at the bottom. */
const place = `position:fixed;left:50%;top:calc(12px + env(safe-area-inset-top));transform:translateX(-50%);
  z-index:2147483647;box-sizing:border-box;width:min(calc(100% - 48px),440px);padding:14px 16px;border-radius:8px;
  display:flex;align-items:center;gap:12px;color:#FFFFFF;font:13px/18px ${fontFamily('Poppins-SemiBold')};
  pointer-events:none;transition:opacity .2s ease-out;`;

const kinds = {
  bad: { color: '#D0103C', sign: 'M12 7.5v5M12 16.2v.01' },
  good: { color: '#04796A', sign: 'M8 12.3l2.8 2.8L16 9.6' },
  note: { color: '#231F29', sign: 'M12 11.5v5M12 7.8v.01' },
};

let shown: HTMLElement | undefined;
/** The last message with `staysOpen`. While it is on the screen, others appear below it. */
let standing: HTMLElement | undefined;
/** The time by which the owner has read the last "bad" message. A new "note" waits until then. */
let readAt = 0;
/** Until this time, no other message may replace the last one, because it has `onRead`. */
let heldUntil = 0;

const draw = (message: string, { color, sign }: (typeof kinds)[ToastKind]) => {
  const toast = document.createElement('div');
  toast.setAttribute('role', 'status');
  toast.dataset.testid = 'toast';
  toast.style.cssText = `${place}background:${color}`;
  if (standing?.isConnected) toast.style.top = `${standing.getBoundingClientRect().bottom + 8}px`;
  toast.innerHTML = `<svg aria-hidden="true" width="20" height="20" viewBox="0 0 24 24" style="flex:none" fill="none"
    stroke="currentColor" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round"
    ><circle cx="12" cy="12" r="9"/><path d="${sign}"/></svg>`;
  toast.append(message);
  document.body.append(toast);
  return toast;
};

const fade = (toast: HTMLElement) => {
  toast.style.opacity = '0';
  setTimeout(() => toast.remove(), 200);
};

/** Keeps a message until the owner has touched the screen or a key, and then for `stay` more milliseconds. */
const keepUntilTouched = (toast: HTMLElement, stay: number, { onRead, isOver }: ToastOptions) => {
  let end = Infinity;
  const endAfter = (time: number) => () => {
    end = Math.min(end, performance.now() + time);
  };
  for (const touch of ['pointerdown', 'keydown'])
    addEventListener(touch, endAfter(stay), { once: true, capture: true });
  // A tap on the message closes it. Otherwise, the tap would press a button below it, such as "Back".
  toast.style.pointerEvents = 'auto';
  setTimeout(() => toast.addEventListener('click', endAfter(0)), readingTime);
  const timer = setInterval(() => {
    if (performance.now() < end && !isOver?.()) return;
    clearInterval(timer);
    onRead?.();
    fade(toast);
  }, 100);
};

/**
 * Shows the message as a banner, because browsers have no toasts. A new banner replaces the last one. If the last
 * message was "bad", a "note" waits until the owner has read it.
 */
export const showToast = (message: string, options: ToastOptions) => {
  const { isShort, kind = 'bad', onRead, isOver, staysOpen } = options;
  const wait = Math.max(heldUntil, kind === 'note' ? readAt : 0) - performance.now();
  if (wait > 0) return void setTimeout(showToast, wait, message, options);
  if (staysOpen && standing?.isConnected) return void setTimeout(showToast, 500, message, options);
  if (isOver?.()) return;
  shown?.remove();
  const toast = draw(message, kinds[kind]);
  const stay = isShort ? 2000 : 3500;
  if (staysOpen) {
    standing = toast;
    return keepUntilTouched(toast, stay, options);
  }
  shown = toast;
  readAt = kind === 'bad' ? performance.now() + stay : 0;
  heldUntil = onRead ? performance.now() + 1.5 * readingTime : 0;
  if (onRead) setTimeout(onRead, readingTime);
  setTimeout(fade, stay, toast);
};
