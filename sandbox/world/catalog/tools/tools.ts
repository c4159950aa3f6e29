import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { perWorld, type World } from '../../world';
import { productsOf } from '../products';
import { bannersIn } from './banners';
import { cardsIn } from './cards';
import { listsIn } from './lists';
import { nudgesIn } from './nudges';

/** All marketing tools: lists, cards, banners and proposals. Some have ended, and some haven't begun. */
export const toolsOf = perWorld((world): MarketingToolRecord[] => [
  ...listsIn(world),
  ...cardsIn(world),
  ...bannersIn(world),
  ...nudgesIn(world),
]);

/**
 * The products that a marketing tool names, in the same order. Cards about prices name the products by `id`, and all
 * other tools by `product_template_id`.
 */
export const productsIn = (world: World, { ids = [], merchant }: MarketingToolRecord) =>
  ids.flatMap(({ id }) => {
    const offers = productsOf(world).filter((one) => one.product_template_id === id || one.id === id);
    return offers.find((one) => one.merchant_id === merchant) ?? (merchant === 'multiple' ? offers.slice(0, 1) : []);
  });
