import { eServicePaths } from '@/contract/paths/eServicePaths';
import type { Service } from '../../service';
import { digitalProviders } from '../../world/eservices/eServices';
import { onlineShops, shopCategories, shopProducts } from '../../world/eservices/shopProducts';
import { withAddresses as sent } from '../../world/pictures/withAddresses';

const { onlineShopping } = eServicePaths;

/** The providers and shops whose products a store can sell. */
export default {
  rest: {
    DIGITAL_PRODUCTS_API_BASE_URL: {
      'GET stores/:id/products/coupons/providers': ({ origin }) => sent(digitalProviders, origin),
    },
    ECOMMERCE_API_BASE_URL: {
      [`GET ${onlineShopping.GET_STORE_MERCHANTS}`]: ({ origin }) => sent(onlineShops, origin),
      // If the request names no category, the answer has the first products of each category.
      [`GET ${onlineShopping.GET_PRODUCTS}`]: ({ query: { category, page = 1, limit = 5 }, origin }) => {
        const pageOf = (name: string) =>
          shopProducts
            .filter((product) => product.category === name)
            .slice((Number(page) - 1) * Number(limit), Number(page) * Number(limit));
        if (category) return { sku: sent(pageOf(category), origin) };
        return { categories: shopCategories, sku: sent(shopCategories.flatMap(pageOf), origin) };
      },
    },
  },
} satisfies Service;
