import { navigate } from '@/core/navigation';
import type { RouteName } from '@/core/routes';
import { whenFrameReady } from './whenFrameReady';

interface Place {
  name: RouteName;
  params?: object;
}

const open = (place: Place) => whenFrameReady(() => navigate(place));

/**
 * Opens the route that the page's URL names, such as `?open=OrderPerMerchant&with={"merchantId":"1"}`. It also opens
 * the route in the detail of each `storeline:open` event.
 */
export const openNamedScreen = () => {
  const address = new URLSearchParams(globalThis.location?.search);
  const name = address.get('open') as RouteName | null;
  if (name) open({ name, params: JSON.parse(address.get('with') ?? '{}') });
  globalThis.addEventListener?.('storeline:open', (event) => open((event as CustomEvent<Place>).detail));
};
