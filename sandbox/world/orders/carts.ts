import { perStore } from '../world';

export interface CartLine {
  merchant_id: string;
  product_template_id: string;
  quantity: number;
  price: number;
}

/** The services' copy of each store's cart. The app sends its cart after each change. */
export const cartOf = perStore((): CartLine[] => []);
