import { restPaths } from '@/contract/paths/restPaths';
import { TOP_UP_REQUEST_STATUS, TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import { notPaid, Refusal, type RestCall, type Service } from '../../service';
import { checkFee, collectionDatesOf, collectionFee, pendingOf } from '../../world/wallet/riderDates';
import { endTopUp, topUpsOf } from '../../world/wallet/topUps';

const { GET_COLLECTION_DATES2, GET_SHIPPER_TOPUP_DETAILS, CANCEL_TOPUP, UPDATE_TOPUP, CHECK_CANCELLED_SHIPPER_TOPUP } =
  restPaths.TOKARA_WALLET;

const ownRequest = ({ world, store, body }: RestCall) => {
  const topUp = topUpsOf(world, store).find(({ id, by }) => by === 'rider' && id === String(body.pimora_request_id));
  if (!topUp) throw new Refusal(['Walang ganitong request.', 'There is no such request.'], { status: 404 });
  return topUp;
};

/**
 * The top-up that the request names. Refuses the request if a rider is already on the way, because then the owner can't
 * change the top-up any more.
 */
const openRequest = (call: RestCall) => {
  const topUp = ownRequest(call);
  if (topUp.status !== TOP_UP_REQUEST_STATUS.PENDING || topUp.has_assigned_shipper) {
    throw notPaid('Hindi na ito mababago.', "This can't be changed any more.");
  }
  return topUp;
};

export default {
  rest: {
    WALLETS_API_BASE_URL: {
      [`GET ${GET_COLLECTION_DATES2}`]: ({ world, store }) => collectionDatesOf(world, store),
      /** The app asks whether a rider came and found nobody. In the sandbox that never happens. */
      [`GET ${CHECK_CANCELLED_SHIPPER_TOPUP}`]: () => null,
      [`POST ${GET_SHIPPER_TOPUP_DETAILS}`]: (call) => {
        const topUp = ownRequest(call);
        const { visit_dates = [], cutoff_time } = collectionDatesOf(call.world, call.store);
        const { recent_topup_request: _, ...terms } =
          visit_dates.find(({ date }) => date === topUp.requested_delivery_date) ?? {};
        return {
          ...terms,
          ...pendingOf(topUp),
          cutoff_time,
          recharge_type_id: topUp.has_scheduled_delivery
            ? TOPUP_RECHARGE_TYPE.SHIPPER_TOP_UP_WITHOUT_FEE
            : TOPUP_RECHARGE_TYPE.SHIPPER_TOP_UP,
          status: topUp.status === TOP_UP_REQUEST_STATUS.PENDING ? 'REQUESTED' : 'COMPLETED_ERROR',
        };
      },
      [`POST ${CANCEL_TOPUP}`]: (call) => {
        if (ownRequest(call).status !== TOP_UP_REQUEST_STATUS.CANCELLED) {
          endTopUp(call.world, call.store, openRequest(call), TOP_UP_REQUEST_STATUS.CANCELLED);
        }
        return {};
      },
      [`POST ${UPDATE_TOPUP}`]: (call) => {
        const topUp = openRequest(call);
        const amount = Number(call.body.amount);
        if (!(amount > 0)) throw notPaid('Ilagay ang halaga ng top-up.', 'Enter how much you will top up.');
        const { requested_delivery_date: date = '', has_scheduled_delivery: isWithGoods = true } = topUp;
        const fee = collectionFee(call.world, call.store, { date, amount, isWithGoods });
        checkFee(fee, call.body.processing_fee);
        Object.assign(topUp, { amount, fee });
        return { ...pendingOf(topUp), status: 'REQUESTED' };
      },
    },
  },
} satisfies Service;
