import { useRef } from 'react';
import { appEventChannels, useAppEventListener } from '@/core/events';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';

/** Loads the store's customers when the app starts, and when an event says that the server has new ones. */
export const useGetSukiList = () => {
  /** False after an event. The next start then loads these customers again: they may be older than the newest one. */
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
