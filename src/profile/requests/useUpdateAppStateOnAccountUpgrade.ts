import { useEffect, useState } from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { goBack, resetToApp } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { useFocusCheck } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { parseJSONObjectString } from '@/core/values/json';
import { getCurrentPosition } from '@/platform/device/location';
import { type LocationError, locationFaults } from '@/platform/device/locationRequest';
import { openAppSettings, openLocationSettings } from '@/platform/device/phoneSettings';
import { recordError } from '@/platform/vendors/crashReports';
import { NO_SERVICE_STATUS, UPGRADE_SUCCESS_STATUSES } from '@/profile/rules/accountUpgradeConstants';
import { tierTexts } from '@/profile/tierTexts';
import { Toast } from '@/ui/overlays/Toast';
import { reloadStoreProfile } from './reloadStoreProfile';
import { useGetStoreServiceStatuses } from './useGetStoreServiceStatuses';
import { useGetStoreTier } from './useGetStoreTier';
import { getProfile } from './userData';

const patience = 30_000;

const reply = (command: 'locationSuccess' | 'locationError', data: object) =>
  JSON.stringify({ command, data: { lat: null, lng: null, accuracy: null, method: 'app', error: null, ...data } });

/**
 * Answers a web form that asks for the store's location. Without a position, the answer names the settings that the
 * owner has to change.
 */
const answerWithPosition = () =>
  getCurrentPosition({ timeout: patience, maximumAge: 0 }).then(
    ({ latitude, longitude, accuracy }) => reply('locationSuccess', { lat: latitude, lng: longitude, accuracy }),
    ({ code }: LocationError) =>
      reply('locationError', {
        error: code === locationFaults.denied ? 'openAppSettings' : 'openLocationSettings',
      }),
  );

interface Options {
  /** Whether the home screen opens after the form was sent successfully. */
  isResetNavigation?: boolean;
  proceedToNextStep?: () => void;
  /** Called if the data of the form is still being checked. */
  onProcessingStoreDetails?: () => void;
  /** If true, the app loads the store's data again each time the form closes, even if the owner has sent nothing. */
  isCallApisOnClose?: boolean;
}

interface FormMessage {
  command?: string;
  status?: string;
}

type HandleMessage = NonNullable<RouteParams<'OpenHyperLinkInApp'>['handleMessage']>;
type FormEvent = Parameters<HandleMessage>[0];
type FormView = Parameters<HandleMessage>[1];

const processing = 'processing';
const delayBeforeHome = 1000;

const openSettings = async (open: () => Promise<boolean>) => {
  if (!(await open())) Toast({ message: tierTexts.OPEN_SETTINGS_YOURSELF, isShort: false });
};

/**
 * Handles the messages of the web form with which a store asks for a higher tier. When the form closes, it loads the
 * store's new data.
 */
export const useUpdateAppStateOnAccountUpgrade = ({
  isResetNavigation = false,
  proceedToNextStep,
  onProcessingStoreDetails,
  isCallApisOnClose = false,
}: Options = {}) => {
  const { pending, waitFor, leave } = usePending();
  const isInFront = useFocusCheck();
  const [isGoingHome, setGoingHome] = useState(false);
  const { getStoreServiceStatuses } = useGetStoreServiceStatuses();
  const { getStoreTier } = useGetStoreTier();

  useEffect(() => {
    if (!isGoingHome) return;
    const timer = setTimeout(() => {
      setGoingHome(false);
      if (isInFront()) resetToApp();
    }, delayBeforeHome);
    return () => clearTimeout(timer);
  }, [isGoingHome]);

  const goOn = (status: string) => {
    if (NO_SERVICE_STATUS.includes(status)) return setGoingHome(true);
    if (!UPGRADE_SUCCESS_STATUSES.includes(status)) return;
    const isProcessing = status === processing;
    if (isProcessing && onProcessingStoreDetails) onProcessingStoreDetails();
    else if (isResetNavigation) setGoingHome(true);
    else if (proceedToNextStep) proceedToNextStep();
    else {
      const message = isProcessing ? tierTexts.UPGRADE_IS_BEING_CHECKED : tierTexts.ACCOUNT_UPGRADED_SUCCESSFULLY;
      Toast({ message, kind: isProcessing ? 'note' : 'good', isShort: false });
    }
  };

  const callApisToUpdateStore = (status = '') =>
    waitFor('store', async (isAwaited) => {
      // Each of these requests handles its own failure.
      await Promise.all([getProfile(), reloadStoreProfile(), getStoreServiceStatuses(), getStoreTier()]);
      if (isAwaited()) goOn(status);
    });

  const close = async (status = '') => {
    goBack();
    const isSent = UPGRADE_SUCCESS_STATUSES.includes(status);
    if (isSent) keyValueStore.set(storageKeys.IS_DONE_COMPLETE_STORE_PROFILE_WEBFORM, true);
    if (isSent || isCallApisOnClose || NO_SERVICE_STATUS.includes(status)) await callApisToUpdateStore(status);
  };

  const handleWebformMessage = async ({ nativeEvent: { data, url } }: FormEvent, view?: FormView) => {
    try {
      const { command, status } = parseJSONObjectString<FormMessage>(data);
      if (command === 'close') await close(status);
      else if (command === 'getlocation') view?.post(await answerWithPosition(), url);
      else if (command === 'openLocationSettings') await openSettings(openLocationSettings);
      else if (command === 'openAppSettings') await openSettings(openAppSettings);
    } catch (error) {
      recordError(error);
    }
  };

  return { loading: pending !== '', leave, callApisToUpdateStore, handleWebformMessage };
};
