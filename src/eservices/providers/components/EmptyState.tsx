import { getCurrentTime } from '@/analytics/timing';
import { navigate } from '@/core/navigation';
import { providerTexts as texts } from '@/eservices/providerTexts';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';

const goBack = () =>
  navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false, ttiTimeStart: getCurrentTime() } });

/** A service that nobody sells now. */
export const EmptyState = () => (
  <ZTEmptyList
    title={texts.WALANG_AVAILABLE_OPTIONS}
    message={texts.BALIKAN_ULIT_MAMAYA}
    displayButton
    buttonLabel={texts.BACK_TO_KALYO}
    onButtonPress={goBack}
  />
);
