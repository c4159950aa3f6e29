import { useRef } from 'react';
import { appEventChannels, useAppEventListener } from '@/core/events';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';

/** Loads the store's customers when the app starts, and when an event says that the server has new ones. */
export const useGetSukiList = () => {
  /**
   * If true, the app remembers the newest customer that it has loaded, and the next load asks only for newer ones.
   * After an event this is false, because the answer may not contain all new customers yet.
   */
  const isMarked = useRef(true);
  const { getSukiList } = useLoadsAtStart({
    getSukiList: () => import('./sukiList').then(({ syncSukiList }) => syncSukiList(isMarked.current)),
  });
  useAppEventListener({
    eventName: appEventChannels.ON_REFRESH_GET_SUKI_LIST,
    callBack: () => {
      isMarked.current = false;
      getSukiList();
    },
  });
  return { getSukiList };
};
