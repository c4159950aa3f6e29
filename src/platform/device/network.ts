import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';

export interface NetworkState {
  /** "wifi", "cellular", "none" … */
  type: string;
  isConnected: boolean;
  isInternetReachable: boolean;
  /** Of a cellular connection: "3g", "4g" … */
  generation?: string;
}

/** For a moment after the start, and on a kind of network that it has no name for, the phone says "unknown" and "no". */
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

/** Tells whether the device is connected, now and at each change. While nobody knows, requests may try. */
export const followConnection = (listener: (isConnected: boolean) => void) => {
  let known: boolean | undefined;
  return addEventListener((state) => {
    const isConnected = mayConnect(state);
    if (isConnected === known) return;
    known = isConnected;
    listener(isConnected);
  });
};
