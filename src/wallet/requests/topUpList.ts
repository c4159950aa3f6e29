import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { TopUpList } from '@/contract/records/topUp';
import { TOPUP_CATEGORIES } from '@/contract/topUps';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch, read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { answered, recordFault } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { TopUpData } from '@/wallet/rules/topUpData';
import { getTopUpOptions, getVisibleTopUpOptions, toStoredCategories } from '@/wallet/rules/topUpOptions';
import { changeTopUpList, topupListSlice } from '@/wallet/state/topupListSlice';

const { BANK_ACCOUNT_ONLINE, ONE_TIME_PAYMENT } = TOPUP_CATEGORIES;

const save = ({ topup_categories = [], recharge_types = [], banner_image }: TopUpList) => {
  const topUpList = toStoredCategories(topup_categories);
  const optionsOf = (category: number, list = topUpList) =>
    getTopUpOptions(list, category).filter(({ is_visible }) => is_visible);
  dispatch(
    changeTopUpList({
      topUpList,
      rechargeTypes: recharge_types.map((type) => ({ ...type, id: Number(type.id) })),
      upTo24HoursOptions: optionsOf(BANK_ACCOUNT_ONLINE, getVisibleTopUpOptions(topUpList, 'isVisible')),
      oneTimePaymentOptions: optionsOf(ONE_TIME_PAYMENT),
    }),
  );
  if (banner_image) keyValueStore.set(storageKeys.TOPUP_OPTIONS_BANNER_IMAGE, banner_image);
};

/** Uses the built-in ways to top up, unless the service has already sent its own. */
const saveBuiltIn = () => {
  if (isEmpty(read(topupListSlice.selectors.topUpList))) save({ topup_categories: TopUpData });
};

/**
 * Loads the ways to top up. If this fails, the app can still show its built-in ways, but it doesn't know their fees. So
 * the function also throws.
 */
export const getTopUp = async () => {
  try {
    const { data } = await sendSignedIn<TopUpList | null>({
      baseURL: envConfig.WALLETS_TOPUP_API_BASE_URL,
      path: restPaths.TOKARA_WALLET.GET_TOPUP_CATEGORIES,
    });
    save(answered(data?.topup_categories?.length ? data : null));
  } catch (failure) {
    saveBuiltIn();
    throw failure;
  }
};

/** Reloads the ways to top up, because fees and limits can change. Meanwhile, the old list stays on screen. */
export const refreshTopUp = () => void getTopUp().catch(recordFault);
