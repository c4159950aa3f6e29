import { navigate } from '@/core/navigation';
import type { RouteName } from '@/core/routes';
import { whenFrameReady } from './whenFrameReady';

/** Opens the route that the page's address names, as `?open=OrderPerMerchant&with={"merchantId":"1"}`. */
export const openNamedScreen = () => {
  const address = new URLSearchParams(globalThis.location?.search);
  const name = address.get('open') as RouteName | null;
  if (name) whenFrameReady(() => navigate({ name, params: JSON.parse(address.get('with') ?? '{}') }));
};
