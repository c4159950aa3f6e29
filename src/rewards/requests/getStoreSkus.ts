import { setTTIStartTime } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreSku } from '@/contract/records/priceChallenge';
import { markPlace, navigate } from '@/core/navigation';
import { runOperation } from '@/services/requests/runOperation';
import { tellFailure } from '@/services/requests/tellFailure';
import { showLoadingIfSlow } from '@/ui/overlays/Toast';

export const GET_STORE_SKUS = `
  query getStoreSkus($type: SKUType!) {
    get_store_skus(type: $type) { id name image status isAnswered }
  }
`;

export const skuType = { popular: 'POPULAR', weekly: 'WEEKLY' } as const;

const fromScreen = screenNames.MerchantSelection;

/** Opens the price challenge. If the store hasn't priced the popular product yet, the owner does that first. */
export const navigateOnStoreStatus = (skus: readonly StoreSku[]) => {
  const [popularSku] = skus;
  if (popularSku && !popularSku.isAnswered) {
    return navigate('ValuroStack', { screen: 'ValuroChallenge', params: { fromScreen, popularSku } });
  }
  setTTIStartTime({ key: storageKeys.TTI_START_VALURO });
  navigate('ValuroStack', {
    screen: 'ValuroHomeActivity',
    params: { fromScreen, showWeeklyChallenge: popularSku !== undefined },
  });
};

/** Returns the products that the owner can price in the challenge: the popular product, or the products of the week. */
export const getStoreSkus = async (type: (typeof skuType)[keyof typeof skuType]) => {
  const { get_store_skus } = await runOperation<{ get_store_skus?: StoreSku[] | null }>({
    query: GET_STORE_SKUS,
    variables: { type },
    location: 'GET_STORE_SKUS',
  });
  return get_store_skus ?? [];
};

export const navigateToValuroHome = () => {
  const goOn = markPlace();
  const open = (skus: readonly StoreSku[]) => goOn(() => navigateOnStoreStatus(skus));
  return showLoadingIfSlow(getStoreSkus(skuType.popular).then(open, tellFailure));
};
