import { TYPES } from '@/contract/catalog';
import { screenNames } from '@/contract/names/screenNames';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import type { World } from '../../world';
import { ended, linkTo, makeTool, picture, running } from './tool';

/** What an owner may do next, once an order or a sale is done. */
export const nudgesIn = (world: World): MarketingToolRecord[] => {
  const nudge = (id: string, type: string, text: string, fields: MarketingToolRecord, settings = {}, when = running) =>
    makeTool(
      world,
      when,
      { id, type: TYPES.NEXT_ACTION_NUDGE, name: text, merchant: '', ...fields },
      {
        next_action_nudge_type: type,
        next_action_nudge_banner_image: picture('coffee'),
        next_action_nudge_body_text: text,
        next_action_nudge_default_cta_text: 'Open',
        ...settings,
      },
    );
  const afterOrders = { location: [screenNames.OrderCompleteActivity] };
  return [
    nudge('401', 'TOKARA_TOP_UP', 'Pay your rider now and have coins tomorrow', afterOrders),
    nudge('402', 'DRIP_QUESTION', 'How was your order?', { ...afterOrders, priority: 2 }),
    nudge(
      '403',
      'REDIRECT',
      'Order stock while you are here',
      { ...afterOrders, priority: 3 },
      {
        next_action_nudge_redirection_link: linkTo('home'),
      },
    ),
    nudge(
      '404',
      'REDIRECT',
      'Sell more load',
      { location: ['TransactionStatusScreen'] },
      {
        next_action_nudge_redirection_link: linkTo('services-telco'),
        next_action_nudge_banner_duration: 10,
        next_action_nudge_countdown_cta_location: 'Load',
        next_action_nudge_with_auto_redirect: true,
      },
    ),
    nudge('405', 'REDIRECT', 'Over', afterOrders, {}, ended),
  ];
};
