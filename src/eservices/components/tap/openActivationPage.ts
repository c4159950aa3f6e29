import { KALYO_PLUS_EDUC_URL } from '@/core/eServices/eServiceEnums';
import { navigate } from '@/core/navigation';
import { tapTexts as texts } from '@/eservices/tapTexts';

/** Opens the page that explains how a store can get more services. */
export const openActivationPage = () =>
  navigate('OpenHyperLinkInApp', {
    urlToNavigate: KALYO_PLUS_EDUC_URL,
    showCloseIconOnRight: true,
    showHeader: true,
    headerText: texts.ACTIVATE_KALYO_PLUS,
  });
