import { perStore } from '../world';

export interface CartLine {
  merchant_id: string;
  product_template_id: string;
  quantity: number;
  price: number;
}

/** The app sends its cart to the services after each change. This is the last copy of each store. */
export const cartOf = perStore((): CartLine[] => []);
