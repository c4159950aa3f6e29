import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { perWorld, type World } from '../../world';
import { productsOf } from '../products';
import { bannersIn } from './banners';
import { cardsIn } from './cards';
import { listsIn } from './lists';
import { nudgesIn } from './nudges';

/** Lists, cards and banners with which the maker presents products; some have ended, some are still to come. */
export const toolsOf = perWorld((world): MarketingToolRecord[] => [
  ...listsIn(world),
  ...cardsIn(world),
  ...bannersIn(world),
  ...nudgesIn(world),
]);

/** The products that a tool names, in its order; price cards name them by their own ids. */
export const productsIn = (world: World, { ids = [], merchant }: MarketingToolRecord) =>
  ids.flatMap(({ id }) => {
    const offers = productsOf(world).filter((one) => one.product_template_id === id || one.id === id);
    return offers.find((one) => one.merchant_id === merchant) ?? (merchant === 'multiple' ? offers.slice(0, 1) : []);
  });
