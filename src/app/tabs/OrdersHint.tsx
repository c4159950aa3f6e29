import { type ReactNode, useState } from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { useAppEventListener } from '@/core/events';
import { keyValueStore } from '@/core/keyValueStore';
import { useTellInFront } from '@/core/screenFocus';
import { TabHint } from './TabHint';
import { texts } from './tabMenu';

const { ORDER_TRACK_ACTIVITIES } = storageKeys;

/** After the owner's first order, shows a hint at the tab that contains the order. */
export const OrdersHint = ({ children }: { children: ReactNode }) => {
  const [isShown, setShown] = useState(false);
  const tellInFront = useTellInFront();
  const show = () => {
    keyValueStore.set(ORDER_TRACK_ACTIVITIES, 'true');
    setShown(true);
  };
  useAppEventListener({ eventName: ORDER_TRACK_ACTIVITIES, callBack: () => tellInFront(show) });
  if (!isShown) return children;
  return (
    <TabHint text={texts.ORDERS} onClose={() => setShown(false)}>
      {children}
    </TabHint>
  );
};
