import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';

export interface NetworkState {
  /** "wifi", "cellular", "none" … */
  type: string;
  isConnected: boolean;
  isInternetReachable: boolean;
  /** Only for a cellular connection: "3g", "4g" … */
  generation?: string;
}

/** False only if the phone is surely offline. While `type` is "unknown", `isConnected` may be wrong. */
const mayConnect = ({ type, isConnected }: NetInfoState) => type === 'unknown' || isConnected !== false;

export const readNetworkState = async (): Promise<NetworkState> => {
  const state = await fetch();
  return {
    type: state.type,
    isConnected: mayConnect(state),
    isInternetReachable: state.isInternetReachable ?? false,
    ...(state.type === 'cellular' && { generation: state.details.cellularGeneration ?? '' }),
  };
};

/** In milliseconds. If the phone doesn't know its network after this time, the app assumes that it is connected. */
const untilKnown = 1000;

/**
 * Reports whether the device is connected, now and at each change. The first report waits until the phone knows its
 * network, because a wrong "not connected" would make the app's first requests fail.
 */
export const followConnection = (listener: (isConnected: boolean) => void) => {
  let known: boolean | undefined;
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const tell = (isConnected: boolean) => {
    clearTimeout(waiting);
    if (isConnected === known) return;
    known = isConnected;
    listener(isConnected);
  };
  const stop = addEventListener((state) => {
    if (known !== undefined || state.type !== 'unknown') tell(mayConnect(state));
    else waiting ??= setTimeout(tell, untilKnown, true);
  });
  return () => {
    clearTimeout(waiting);
    stop();
  };
};
