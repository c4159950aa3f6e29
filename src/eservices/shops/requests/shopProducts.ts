import type { OnlineShopProduct } from '@/contract/records/eServiceProvider';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

interface ShopProducts {
  /** With the first answer alone. */
  categories?: readonly string[];
  sku?: readonly OnlineShopProduct[];
}

export const pageLength = 5;

const { API_BASE_URL: baseURL, ENDPOINTS } = ESERVICE_MERCHANT_DATA.merchants;

const ask = async (params: object) =>
  answered((await sendSignedIn<ShopProducts>({ baseURL, path: ENDPOINTS.GET_PRODUCTS, params })).data);

/** The categories of what is sold, with the first products of each. */
export const getShopProducts = async () => {
  const { categories, sku = [] } = await ask({ limit: pageLength });
  return answered(categories).map((name) => ({ name, products: sku.filter(({ category }) => category === name) }));
};

/** A later page of one category: the second is 2. */
export const getMoreProducts = async (category: string, page: number) =>
  answered((await ask({ category, page, limit: pageLength })).sku);
