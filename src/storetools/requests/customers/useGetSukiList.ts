import { useRef } from 'react';
import { appEventChannels, useAppEventListener } from '@/core/events';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';

/** Loads the store's customers when the app starts, and again when an event says that there are new ones. */
export const useGetSukiList = () => {
  /** False after an event. The server may not have all new customers yet, so the next call must ask for them again. */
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
