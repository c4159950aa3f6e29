import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { readNetworkState } from '@/platform/device/network';
import { showToast } from '@/platform/messages/toast';
import type { ToastKind } from '@/platform/messages/toastOptions';

interface ToastMessage {
  message: string;
  isShort?: boolean;
  /** Default: "bad", because nearly all messages are about a failure. */
  kind?: ToastKind;
}

export const Toast = ({ message, isShort = true, kind }: ToastMessage) => showToast(message, { isShort, kind });

/** Shows the message in the middle of the screen. Use it for forms, because the keyboard covers the bottom. */
export const centerToast = ({ message, isShort = true, kind }: ToastMessage) =>
  showToast(message, { isShort, kind, isCentered: true });

export const noNetworkToast = (isShort = true) => Toast({ message: envConfig.DEFAULT_NO_NETWORK_MESSAGE, isShort });

/**
 * Shows that the app is loading, but only if the work takes long. Use it after a tap if the screen itself shows no
 * loader.
 */
export const showLoadingIfSlow = <Outcome>(work: Promise<Outcome>) => {
  const timer = setTimeout(() => Toast({ message: appStrings.LOADING_MESSAGE, kind: 'note' }), 500);
  return work.finally(() => clearTimeout(timer));
};

/** If the phone has no network, this shows a message and returns true. */
export const warnIfOffline = async (isShort?: boolean) => {
  if ((await readNetworkState()).isConnected) return false;
  noNetworkToast(isShort);
  return true;
};
