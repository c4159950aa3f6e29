import { emitAppEvent, productRefreshEvents, refreshEvents } from '@/core/events';
import { creditChanged } from '@/credit/requests/creditChanged';
import { missionsChanged } from '@/rewards/requests/missions';
import { forgetSharedAnswers } from '@/services/requests/runOperation';

/**
 * Call it after an order is placed, refused or cancelled. It refreshes data that may have changed, such as the store
 * credit.
 */
export const orderChanged = () => {
  forgetSharedAnswers();
  creditChanged();
  missionsChanged();
  emitAppEvent(refreshEvents.merchants);
  emitAppEvent(productRefreshEvents.onRefreshCartPromos);
};
