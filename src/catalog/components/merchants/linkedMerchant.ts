import type { Link } from '@/core/links';
import { markPlace } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch, read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { activeMerchantSlice, updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';

/** The supplier with the id `merchant_id`. Without an id, it is the shop of the app's maker. */
export const handleGetMerchant = ({ merchant_id }: { merchant_id?: string } = {}) =>
  getMerchant(isEmpty(merchant_id) ? envConfig.ZT_DEFAULT_MERCHANT_ID : merchant_id, DataContext.get().merchants);

/** Makes the supplier with the id `merchant_id` the active one. A missing or unknown id changes nothing. */
const getUpdatedActiveMerchant = (merchant_id?: string) => {
  const active = read(activeMerchantSlice.selectors.merchant);
  const named = isEmpty(merchant_id) ? undefined : handleGetMerchant({ merchant_id });
  if (!named || named.id === active.id) return active.id ? active : undefined;
  dispatch(updateActiveMerchant(named));
  return named;
};

const patience = 5000;

/**
 * For links that need the list of suppliers. If the app is still loading this list, `command` waits for it, but at most
 * five seconds. `command` also gets the supplier that the link is about.
 */
export const withMerchants =
  (command: (link: Link, merchant: ReturnType<typeof getUpdatedActiveMerchant>) => void) => (link: Link) => {
    const areKnown = () => {
      const { merchants, fetchingMerchants, merchantError } = DataContext.get();
      return merchants.length > 0 || !fetchingMerchants || Boolean(merchantError);
    };
    const run = () => {
      const isAboutActive = link.isInApp || !isEmpty(link.merchant_id);
      command(link, isAboutActive ? getUpdatedActiveMerchant(link.merchant_id) : handleGetMerchant());
    };
    if (areKnown()) return run();
    const goOn = markPlace();
    const end = () => {
      unfollow();
      clearTimeout(timer);
      goOn(run);
    };
    const unfollow = DataContext.follow(() => areKnown() && end());
    const timer = setTimeout(end, patience);
  };
