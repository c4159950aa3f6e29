import { useRef } from 'react';
import { appEventChannels, useAppEventListener } from '@/core/events';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';

/** Loads the store's customers when the app starts, and when an event says that the server has new ones. */
export const useGetSukiList = () => {
  /**
   * False after an event. The next start then loads the same customers again, because some may be missing in this
   * answer.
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
