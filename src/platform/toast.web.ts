import { fontFamily } from './fonts';

interface ToastOptions {
  isShort: boolean;
  isCentered?: boolean;
}

const place = `position:fixed;left:50%;transform:translateX(-50%);z-index:2147483647;box-sizing:border-box;
  width:min(calc(100vw - 48px),440px);padding:16px;border-radius:8px;border:1px solid #463F50;background:#231F29;
  color:#FFFFFF;font:13px/18px ${fontFamily('Poppins-SemiBold')};pointer-events:none;transition:opacity .2s ease-out;`;

let shown: HTMLElement | undefined;

/** Browsers have no toasts: a banner at the foot of the page, over open windows. A new one takes the old one's place. */
export const showToast = (message: string, { isShort, isCentered = false }: ToastOptions) => {
  shown?.remove();
  const toast = document.createElement('div');
  toast.setAttribute('role', 'status');
  toast.dataset.testid = 'toast';
  toast.style.cssText = place + (isCentered ? 'top:50%' : 'bottom:calc(24px + env(safe-area-inset-bottom))');
  toast.textContent = message;
  document.body.append(toast);
  shown = toast;
  setTimeout(
    () => {
      toast.style.opacity = '0';
      setTimeout(() => toast.remove(), 200);
    },
    isShort ? 2000 : 3500,
  );
};
