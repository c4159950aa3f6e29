import type { OnlineShopProduct } from '@/contract/records/eServiceProvider';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

interface ShopProducts {
  /** Missing in the answers to `getMoreProducts`. */
  categories?: readonly string[];
  sku?: readonly OnlineShopProduct[];
}

export const pageLength = 5;

const { API_BASE_URL: baseURL, ENDPOINTS } = ESERVICE_MERCHANT_DATA.merchants;

const ask = async (params: object) =>
  answered((await sendSignedIn<ShopProducts>({ baseURL, path: ENDPOINTS.GET_PRODUCTS, params })).data);

/** Loads the categories, with the first products of each. */
export const getShopProducts = async () => {
  const { categories, sku = [] } = await ask({ limit: pageLength });
  return answered(categories).map((name) => ({ name, products: sku.filter(({ category }) => category === name) }));
};

/** Loads one more page of a category. The second page has the number 2. */
export const getMoreProducts = async (category: string, page: number) =>
  answered((await ask({ category, page, limit: pageLength })).sku);
