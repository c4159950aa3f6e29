import { openServices } from '@/eservices/components/openServices';
import { providerTexts as texts } from '@/eservices/providerTexts';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';

/** Shows when nobody sells this service. */
export const EmptyState = () => (
  <ZTEmptyList
    title={texts.WALANG_AVAILABLE_OPTIONS}
    message={texts.BALIKAN_ULIT_MAMAYA}
    displayButton
    buttonLabel={texts.BACK_TO_KALYO}
    onButtonPress={openServices}
  />
);
