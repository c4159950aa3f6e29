import { useEffect, useRef } from 'react';
import { onHostEvent } from '@/platform/host/nativeHost';

/** Events that one part of the app sends to others. The value of each name is the name itself. */
export const appEventChannels = {
  ON_REFRESH_CUSTOM_LIST_CAROUSEL: 'ON_REFRESH_CUSTOM_LIST_CAROUSEL',
  ON_RUN_UPDATES_ICON_ANIMATION: 'ON_RUN_UPDATES_ICON_ANIMATION',
  ON_NOTIFY_ME_BUTTON_TAP: 'ON_NOTIFY_ME_BUTTON_TAP',
  ON_REFRESH_GET_SUKI_LIST: 'ON_REFRESH_GET_SUKI_LIST',
  EVENT_RESET_CASH_MANAGER_EXPENSE_LIST: 'EVENT_RESET_CASH_MANAGER_EXPENSE_LIST',
  SEVEN_AM_DEALS_ENDED: 'SEVEN_AM_DEALS_ENDED',
  SHOW_ACTIVITY_LIST_SUBCATEGORIES: 'SHOW_ACTIVITY_LIST_SUBCATEGORIES',
  SHOW_ACTIVITTY_DASHBOARD_SEE_MORE: 'SHOW_ACTIVITTY_DASHBOARD_SEE_MORE',
  DELIVERY_DATE_RESERVATION_URGENT: 'DELIVERY_DATE_RESERVATION_URGENT',
  DELIVERY_DATE_RESERVATION_EXPIRED: 'DELIVERY_DATE_RESERVATION_EXPIRED',
  SHOW_DELIVERY_DATE_RESERVATION_BOTTOMSHEET: 'SHOW_DELIVERY_DATE_RESERVATION_BOTTOMSHEET',
  SHOW_RIDER_TOP_UP: 'SHOW_RIDER_TOP_UP',
} as const;

/** An event such as `merchants` says that this kind of data has changed. Its listeners then fetch the data again. */
export const refreshEvents = {
  merchants: 'onRefreshMerchants',
  categories: 'onRefreshCategories',
  promos: 'onRefreshPromos',
  cart: 'onRefreshCart',
  sukiServices: 'SHOW_SUKI_SERVICES',
} as const;

export const productRefreshEvents = {
  onRefreshProducts: 'onRefreshProducts',
  onRefreshProductsCart: 'onRefreshProductsCart',
  onProductShelfScrollStart: 'onProductShelfScrollStart',
  onProductShelfScrollEnd: 'onProductShelfScrollEnd',
  onRefreshCartPromos: 'onRefreshCartPromos',
} as const;

/** Sent when a service has refused the sign-in. The event's value names the service. */
export const UNAUTHORIZED = 'UNAUTHORIZED';
export const REFETCH_API = 'REFETCH_API';

type Listener = (value?: unknown) => void;

const listeners = new Map<string, Set<Listener>>();

/** Calls `listener` at each event with the name `eventName`. The returned function stops this. */
export const subscribeAppEvent = (eventName: string, listener: Listener) => {
  const own: Listener = (value) => listener(value);
  const all = listeners.get(eventName) ?? new Set();
  listeners.set(eventName, all.add(own));
  return () => {
    all.delete(own);
  };
};

export const emitAppEvent = (eventName: string, value?: unknown) => {
  for (const listener of [...(listeners.get(eventName) ?? [])]) listener(value);
};

const useLatest = <T>(value: T) => {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
};

/** Calls the latest `callBack` at each event of this name, while the component is mounted. */
export const useAppEventListener = ({ eventName, callBack }: { eventName: string; callBack: Listener }) => {
  const latest = useLatest(callBack);
  useEffect(() => subscribeAppEvent(eventName, (value) => latest.current(value)), [eventName]);
};

/** Calls the latest `callBack` each time the host app sends this code, with the data that came with it. */
export const useHostEvent = (code: number, callBack: (data: Readonly<Record<string, unknown>>) => void) => {
  const latest = useLatest(callBack);
  useEffect(() => onHostEvent((event) => event.code === code && latest.current(event.data)), [code]);
};
