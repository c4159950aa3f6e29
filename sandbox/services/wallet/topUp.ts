import { restPaths } from '@/contract/paths/restPaths';
import { Refusal, type Service } from '../../service';
import { rechargeTypes, topUpCategories } from '../../world/wallet/topUpOptions';
import { statusOf, topUpsOf } from '../../world/wallet/topUps';

const { GET_TOPUP_CATEGORIES, GET_PIMORA_REQUEST_STATUS } = restPaths.TOKARA_WALLET;

export default {
  rest: {
    WALLETS_TOPUP_API_BASE_URL: {
      [`GET ${GET_TOPUP_CATEGORIES}`]: ({ world, origin }) => ({
        topup_categories: topUpCategories(world, origin),
        recharge_types: rechargeTypes,
        banner_image: `${origin}/pictures/banners/coffee.svg`,
      }),
      [`GET ${GET_PIMORA_REQUEST_STATUS}`]: ({ world, store, query }) => {
        const topUp = topUpsOf(world, store).find(({ id }) => id === query.pm_req_id);
        if (!topUp) throw new Refusal(['Walang ganitong top-up.', 'There is no such top-up.'], { status: 404 });
        return { request_status: statusOf(world, store, topUp) };
      },
    },
  },
} satisfies Service;
