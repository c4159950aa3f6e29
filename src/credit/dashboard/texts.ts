import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = productNames;

export const texts = createTexts({
  PAY_IN_APP_USING_LEDRA: [`Magbayad sa app gamit ang ${Ledra}`, `Pay in app with ${Ledra}`],
  INCREASE_INVESTMENT_FOR_LEDRA: [`Sulitin ang ${Ledra}`, `Do more with ${Ledra}`],
  RECENT_LEDRA_TRANSACTIONS: [`Mga huling galaw sa ${Ledra}`, `Recent ${Ledra} transactions`],
});
