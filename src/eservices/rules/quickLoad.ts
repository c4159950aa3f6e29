import { quickLoadProviderIds } from '@/contract/eServices';
import type { LoadProvider } from '@/contract/records/eServiceProvider';
import { isTelcoCategory } from '@/core/eServices/serviceTests';

/** The mobile networks that `QuickLoad` shows on the home screen, in a fixed order. */
export const quickLoadProviders = (providers: readonly LoadProvider[] = []): readonly LoadProvider[] =>
  quickLoadProviderIds.flatMap((wanted) =>
    providers.filter(({ id, category }) => Number(id) === wanted && isTelcoCategory(category)),
  );
