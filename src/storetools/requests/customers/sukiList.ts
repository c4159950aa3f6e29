import { finish_add_suki } from '@/analytics/events/customers';
import { storageKeys } from '@/contract/names/storageKeys';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch, read } from '@/core/state/store';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { mergeSukis, type ReceivedSuki, toLocalSuki } from '@/storetools/rules/customers/sukiList';
import { addAllSukis, sukiCustomersSlice } from '@/storetools/state/sukiCustomersSlice';
import { GET_SUKI_LIST } from './customerDocuments';

interface Answer {
  response?: { collection?: readonly ReceivedSuki[] | null } | null;
}

/**
 * Adds customers to the list on the phone, or updates them. Their numbers must begin with "0". Set `areAll` if the list
 * is complete after that.
 */
export const dispatchUniqueSukis = (sukisToBeAdded: readonly ReceivedSuki[], areAll = false) => {
  const sukis = mergeSukis(read(sukiCustomersSlice.selectors.sukis), sukisToBeAdded);
  dispatch(addAllSukis({ sukis, ...(areAll && { sukisLoading: false }) }));
};

/**
 * Loads new and changed customers from the server. If `isMarked` is true, the phone stores the time of the newest
 * customer. The next call then loads only customers that were added or changed after that time.
 */
export const syncSukiList = async (isMarked: boolean) => {
  const mark = keyValueStore.get(storageKeys.SUKIBOOK_LAST_UPDATED);
  // The phone may have stored this time without its customer, for example because it was full. Then load all of them.
  const isStored = read(sukiCustomersSlice.selectors.sukis).some(({ created_at }) => created_at === mark);
  const { response } = await runOperation<Answer>({
    query: GET_SUKI_LIST,
    location: 'GET_SUKI_LIST',
    variables: { last_updated: isStored ? mark : '' },
  });
  const received = answered(response).collection ?? [];
  const newest = received[0]?.created_at;
  if (newest && isMarked) keyValueStore.set(storageKeys.SUKIBOOK_LAST_UPDATED, newest);
  dispatchUniqueSukis(received.map(toLocalSuki), true);
};

/** Adds a customer that the server has just confirmed. `sukiCount` is the number of customers before that. */
export const handleSukiRegistration = ({ id, ...suki }: Partial<ReceivedSuki>, sukiCount = 0) => {
  finish_add_suki({
    parameters: { status: 'success', suki_count: sukiCount, current_screen_name: 'VerifySukiCustomerActivity' },
  });
  if (id) dispatchUniqueSukis([toLocalSuki({ id, ...suki })]);
  // Without an id, the next list from the server would add the customer a second time. So load this list now.
  else emitAppEvent(appEventChannels.ON_REFRESH_GET_SUKI_LIST);
};
