import { TYPES } from '@/contract/catalog';
import { screenNames } from '@/contract/names/screenNames';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { inLanguage, type Words } from '../../../settings';
import type { World } from '../../world';
import { ended, linkTo, makeTool, picture, running } from './tool';

/** What the app proposes to owners after an order or a sale. */
export const nudgesIn = (world: World): MarketingToolRecord[] => {
  const nudge = (
    id: string,
    type: string,
    words: Words,
    fields: MarketingToolRecord,
    settings = {},
    when = running,
  ) => {
    const text = inLanguage(world, words);
    return makeTool(
      world,
      when,
      { id, type: TYPES.NEXT_ACTION_NUDGE, name: text, merchant: '', ...fields },
      {
        next_action_nudge_type: type,
        next_action_nudge_banner_image: picture('coffee', text),
        next_action_nudge_body_text: text,
        next_action_nudge_default_cta_text: inLanguage(world, ['Buksan', 'Open']),
        ...settings,
      },
    );
  };
  const afterOrders = { location: [screenNames.OrderCompleteActivity] };
  return [
    nudge(
      '401',
      'TOKARA_TOP_UP',
      ['Magbayad sa rider, may pang-load ka bukas', 'Pay your rider now and have coins tomorrow'],
      afterOrders,
    ),
    nudge('402', 'DRIP_QUESTION', ['Kumusta ang order mo?', 'How was your order?'], { ...afterOrders, priority: 2 }),
    nudge(
      '403',
      'REDIRECT',
      ['Umorder na rin ng paninda', 'Order stock while you are here'],
      { ...afterOrders, priority: 3 },
      {
        next_action_nudge_redirection_link: linkTo('home'),
      },
    ),
    nudge(
      '404',
      'REDIRECT',
      ['Magbenta pa ng load', 'Sell more load'],
      { location: ['TelcoGamingTxnSuccess', 'EwalletTxnSuccess', 'BillsPayTxnSuccess'] },
      {
        next_action_nudge_redirection_link: linkTo('services-telco'),
        next_action_nudge_banner_duration: 10,
        next_action_nudge_countdown_cta_location: 'Load',
        next_action_nudge_with_auto_redirect: true,
      },
    ),
    nudge('405', 'REDIRECT', ['Tapos na', 'Over'], afterOrders, {}, ended),
  ];
};
