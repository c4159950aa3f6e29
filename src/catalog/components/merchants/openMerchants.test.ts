import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { CategoryRecord } from '@/contract/records/category';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';
import { productCategories, productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { canOpenLink } from '@/platform/links/openLink';
import { navigateToMerchantHome } from './openMerchants';

jest.mock('@/core/navigation', () => ({ navigate: jest.fn() }));
jest.mock('@/platform/links/openLink', () => ({ canOpenLink: jest.fn(async () => false) }));
jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

const { IS_OWS_ENABLED, SIMPLIFY_BROWSING, SIMPLIFY_ORDERING } = featureFlagKeys;
const outside = { id: '8', user_link: 'https://kanto.example' };

const food: CategoryRecord = { id: '70', merchant_id: '7', namespace: 'mega_category' };
const noodles: CategoryRecord = { id: '71', merchant_id: '7', namespace: 'category', related_tags: [food.id] };

beforeEach(() => {
  jest.clearAllMocks();
  keyValueStore.clearAll();
  connectSlices(activeMerchantSlice, productCategoriesSlice, recommendationsSlice);
  DataContext.update({ merchants: [outside, { id: '7' }] });
  dispatch(productCategories({ categories: [food, noodles] }));
});

test("if the store can't order from the app's maker, another supplier opens", () => {
  navigateToMerchantHome({});
  expect(navigate).toHaveBeenCalledWith('ProductShelfUI', expect.objectContaining({ categoryDetails: noodles }));
});

test.each([IS_OWS_ENABLED, SIMPLIFY_BROWSING, SIMPLIFY_ORDERING])(
  'a supplier that sells only on its own web page opens there, also with the flag %s',
  (flag) => {
    keyValueStore.set(flag, true);
    navigateToMerchantHome({ merchant: outside });
    expect(canOpenLink).toHaveBeenCalledWith(outside.user_link);
  },
);
