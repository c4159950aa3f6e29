import { texts } from '@/account/texts';
import { envConfig } from '@/core/settings/envConfig';
import { exitApp } from '@/platform/device/backButton';
import { openLink } from '@/platform/links/openLink';
import { Toast } from '@/ui/overlays/Toast';

/**
 * Opens this app's page in the app store, and then closes this app. First waits a second, so that the owner sees the
 * pressed button and the app can send its event.
 */
export const openStorePage = async () => {
  await new Promise((resolve) => setTimeout(resolve, 1000));
  if (await openLink(envConfig.PLAY_STORE_ZT_URL)) exitApp();
  else Toast({ message: texts.PLAY_STORE_IS_NOT_INSTALLED, isShort: false });
};
