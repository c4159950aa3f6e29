import { useRef } from 'react';
import { appEventChannels, useAppEventListener } from '@/core/events';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';

/** Loads the store's customers at the start, and whenever somebody says that the server knows of others. */
export const useGetSukiList = () => {
  /** What an event has brought is asked for once more at the next start: it may be older than the newest customer. */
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
