import { getCurrentTime } from '@/analytics/timing';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { ButtonNames } from '@/contract/buttonNames';
import { TRANSACTION_STATUS } from '@/contract/eServiceCodes';
import type { Navigation } from '@/core/navigation';
import { navigate } from '@/core/navigation';
import type { Screens } from '@/core/routes';
import { paymentTexts as texts } from '@/eservices/paymentTexts';
import { navigateToCategorizedActivityList } from '@/orders/components/openers/navigateToCategorizedActivityList';

interface Way {
  label: string;
  /** Its name in events. */
  button: string;
  go: () => void;
}

const { SUCCESSFUL, PROCESSING } = TRANSACTION_STATUS;

const openServices = () =>
  navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false, ttiTimeStart: getCurrentTime() } });

const toServices: Way = { label: texts.TO_SERVICES, button: ButtonNames.BUMALIK_SA_E_KALYO, go: openServices };

const openHistory = () => {
  navigate('App');
  navigateToCategorizedActivityList({ activityCategoryName: ACTIVITY_CATEGORY_CAMELCASE_NAMES.myDUridu });
};

/** Where an owner may go from a result. */
export const useWaysOn = (result: Screens['TransactionStatusScreen'], navigation: Navigation) => {
  const { eServiceType, statusInfo = {}, requestObject, statusRequested } = result;
  const { status, retry } = statusInfo;
  const tryAgain = () =>
    navigation.replace('ProcessingScreen', {
      eServiceType,
      tryAgainRequestObject: requestObject,
      tryAgainStatusRequested: statusRequested,
    });
  const history: Way = { label: texts.SEE_HISTORY, button: ButtonNames.VIEW_ALL_ACTIVITIES, go: openHistory };
  if (status === SUCCESSFUL) return { first: history, leave: openServices };
  if (status === PROCESSING) return { first: history, second: toServices, leave: openServices };
  if (!retry) return { first: toServices, leave: openServices };
  const again: Way = { label: texts.TRY_AGAIN, button: ButtonNames.ESERV_TRY_AGAIN, go: tryAgain };
  return { first: again, second: toServices, leave: openServices };
};
