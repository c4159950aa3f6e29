import { texts } from '@/account/texts';
import { envConfig } from '@/core/settings/envConfig';
import { exitApp } from '@/platform/device/backButton';
import { openLink } from '@/platform/links/openLink';
import { Toast } from '@/ui/overlays/Toast';

/**
 * Opens the app's page in the store, and closes the app. It waits a moment first, so that the tap is seen and reported.
 */
export const openStorePage = async () => {
  await new Promise((resolve) => setTimeout(resolve, 1000));
  if (await openLink(envConfig.PLAY_STORE_ZT_URL)) exitApp();
  else Toast({ message: texts.PLAY_STORE_IS_NOT_INSTALLED, isShort: false });
};
