import { RuleType } from '@/contract/promotions';
import { type Call, type Service, signedInOnly } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { linkTo } from '../../world/catalog/tools/tool';
import { type Spin, spin } from '../../world/missions/spins';

const schema = `
  type WonPrize {
    id: String image: String name: String redirect: String value: String reference_id: String description: String
    button_label: String type: String "JSON text" meta: String
  }
  extend type Mutation { turn_mission(progress_id: String!): WonPrize }
`;

/** For each kind of prize: the link to the screen that shows it, and the text of the button for this link. */
const ways: { [K in Spin['prize']['type']]?: { link: string; label: Words } } = {
  REBATE: { link: linkTo('tokara-history'), label: ['Tingnan ang Wallet', 'See my Wallet'] },
  FMCG_PROMO: { link: linkTo('vouchers'), label: ['Tingnan ang voucher', 'See my voucher'] },
};

export default {
  schema,
  graphql: signedInOnly({
    turn_mission: ({ progress_id }: { progress_id: string }, { world, store, origin }: Call) => {
      const { id, option, prize, reference, deal } = spin(world, store, progress_id);
      const say = (words: Words | string) => inLanguage(world, words);
      const way = ways[prize.type];
      return {
        id: `${id}-${option}`,
        image: `${origin}/pictures/prizes/${prize.picture}.svg`,
        name: say(prize.name),
        redirect: way?.link ?? '',
        value: prize.amount ? `₱${prize.amount}` : say(prize.name),
        reference_id: prize.type === 'TEXT' ? '' : reference,
        description: say(prize.text),
        button_label: way ? say(way.label) : '',
        type: prize.type,
        meta: JSON.stringify(
          deal
            ? {
                promo_id: deal.id,
                promo_code: deal.voucher_code,
                promo_value: deal.voucher_value,
                promo_description: say([' off sa order mo', ' off your order']),
                promo_urgency_text: say(['Gamitin sa loob ng 14 na araw', 'Use it within 14 days']),
                rule_type: RuleType.TOTAL_ORDER_CART,
              }
            : { rebate_amount: prize.amount },
        ),
      };
    },
  }),
} satisfies Service;
