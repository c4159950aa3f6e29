import { envConfig } from '@/core/settings/envConfig';
import { readNetworkState } from '@/platform/network';
import { showToast } from '@/platform/toast';

interface ToastMessage {
  message: string;
  isShort?: boolean;
}

export const Toast = ({ message, isShort = true }: ToastMessage) => showToast(message, { isShort });

/** In the middle of the screen, for forms whose foot the keyboard covers. */
export const centerToast = ({ message, isShort = true }: ToastMessage) =>
  showToast(message, { isShort, isCentered: true });

export const noNetworkToast = (isShort = true) => Toast({ message: envConfig.DEFAULT_NO_NETWORK_MESSAGE, isShort });

/** Whether the phone has no network, of which its owner is told. */
export const tellIfOffline = async (isShort?: boolean) => {
  if ((await readNetworkState()).isConnected) return false;
  noNetworkToast(isShort);
  return true;
};
