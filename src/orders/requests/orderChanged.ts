import { emitAppEvent, productRefreshEvents, refreshEvents } from '@/core/events';
import { creditChanged } from '@/credit/requests/creditChanged';
import { missionsChanged } from '@/rewards/requests/missions';
import { forgetSharedAnswers } from '@/services/requests/runOperation';

/** Loads again what an order may have changed. Call it after an order is placed, refused or cancelled. */
export const orderChanged = () => {
  forgetSharedAnswers();
  creditChanged();
  missionsChanged();
  emitAppEvent(refreshEvents.merchants);
  emitAppEvent(productRefreshEvents.onRefreshCartPromos);
};
