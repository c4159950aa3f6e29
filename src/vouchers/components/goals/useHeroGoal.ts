import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { useShared } from '@/core/state/sharedContext';
import { isForSupplier } from '@/goods/rules/deals/chosenDeal';
import { getHeroMission, type HeroGoal } from '@/goods/rules/deals/heroMission';
import { getMerchant, isZentaroFMCGById } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from '@/goods/state/dataContext';
import { vouchersSlice } from '@/goods/state/vouchersSlice';

const { IS_SINGLE_MISSION_DELIVERY_ENABLED, IS_OWS_ENABLED } = featureFlagKeys;

/**
 * The next goal of a supplier's cart. This is usually a voucher. In the shop of the app's maker, it can also be free
 * delivery or the cart bonus.
 */
export const useHeroGoal = (merchantId = '', screenName = ''): HeroGoal | undefined => {
  const vouchers = useSelector(vouchersSlice.selectors.skuAndTocVouchers);
  const supplier = useShared(DataContext, ({ merchants }) => getMerchant(merchantId, merchants));
  const isOwnShop = isZentaroFMCGById(merchantId);
  const hasDeliveryGoal = isOwnShop && isFlagEnabled(IS_SINGLE_MISSION_DELIVERY_ENABLED);
  // On `BuyLandingPage`, the bonus isn't the goal, because the card with the wallets already shows it.
  const hasBonus = isOwnShop && isFlagEnabled(IS_OWS_ENABLED) && screenName !== screenNames.BuyLandingPage;
  return useMemo(() => {
    if (hasDeliveryGoal) return { kind: 'delivery' };
    if (hasBonus) return { kind: 'bonus' };
    const own = vouchers.filter((voucher) => !merchantId || isForSupplier(voucher, supplier ?? { id: merchantId }));
    const mission = getHeroMission(own);
    return mission && { kind: 'mission', mission };
  }, [vouchers, merchantId, supplier, hasDeliveryGoal, hasBonus]);
};
