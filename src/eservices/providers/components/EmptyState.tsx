import { openServices } from '@/eservices/components/openServices';
import { providerTexts as texts } from '@/eservices/providerTexts';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';

/** Shown if the service has no providers. */
export const EmptyState = () => (
  <ZTEmptyList
    title={texts.WALANG_AVAILABLE_OPTIONS}
    message={texts.BALIKAN_ULIT_MAMAYA}
    displayButton
    buttonLabel={texts.BACK_TO_KALYO}
    onButtonPress={openServices}
  />
);
