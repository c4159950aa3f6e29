import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { isEmpty } from '@/core/values/isEmpty';
import { recordError } from '@/platform/vendors/crashReports';
import { deviceIntelligence } from '@/platform/vendors/deviceIntelligence';
import { refreshDeviceIntelligence } from '@/services/requests/sending/refreshDeviceIntelligence';
import { Toast } from '@/ui/overlays/Toast';

interface ShieldRequest {
  /** Sends the request. `request` has all fields of `ShieldRequest` except the two callbacks. */
  onShieldDataReceived: (request: Record<string, unknown>) => unknown;
  /** Runs if the request was not sent, so that the caller can remove its loading message. */
  onShieldDataFailed?: () => void;
  [field: string]: unknown;
}

/** Updates the stored data about this device, and then calls `onShieldDataReceived` to send the request. */
export const getShieldDeviceIntelligence = async ({
  onShieldDataReceived,
  onShieldDataFailed,
  ...request
}: ShieldRequest) => {
  try {
    await refreshDeviceIntelligence();
    await onShieldDataReceived(request);
  } catch (error) {
    recordError(error);
    Toast({ message: appStrings.SOMETHING_WENT_WRONG_PLEASE_TRY_AGAIN_LATER });
    onShieldDataFailed?.();
  }
};

/** Sends details about the user to the device-intelligence service, if the service is ready. */
export const sendAttributes = async (attributes: object) => {
  try {
    const service = deviceIntelligence();
    if (!isEmpty(attributes) && (await service.isReady())) await service.sendAttributes('', attributes);
  } catch {
    // Ignore the failure, because the next start of the app sends the attributes again.
  }
};

export const sendAccountDetails = async () => {
  const user_id = keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);
  if (user_id) await sendAttributes({ mobile_number: keyValueStore.get(storageKeys.CONTACT_NO), user_id });
};
