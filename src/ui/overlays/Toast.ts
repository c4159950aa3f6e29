import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { readNetworkState } from '@/platform/device/network';
import { showToast } from '@/platform/messages/toast';
import type { ToastKind } from '@/platform/messages/toastOptions';

interface ToastMessage {
  message: string;
  isShort?: boolean;
  /** Nearly all tell of trouble: what doesn't says so. */
  kind?: ToastKind;
}

export const Toast = ({ message, isShort = true, kind }: ToastMessage) => showToast(message, { isShort, kind });

/** In the middle of the screen, for forms whose foot the keyboard covers. */
export const centerToast = ({ message, isShort = true, kind }: ToastMessage) =>
  showToast(message, { isShort, kind, isCentered: true });

export const noNetworkToast = (isShort = true) => Toast({ message: envConfig.DEFAULT_NO_NETWORK_MESSAGE, isShort });

/** Waits for what a tap has begun and no screen shows yet. A wait that can be felt is told. */
export const tellOfWait = <Outcome>(work: Promise<Outcome>) => {
  const timer = setTimeout(() => Toast({ message: appStrings.LOADING_MESSAGE, kind: 'note' }), 500);
  return work.finally(() => clearTimeout(timer));
};

/** Whether the phone has no network, of which its owner is told. */
export const tellIfOffline = async (isShort?: boolean) => {
  if ((await readNetworkState()).isConnected) return false;
  noNetworkToast(isShort);
  return true;
};
