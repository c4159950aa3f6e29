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

/** In milliseconds: by then a phone knows its network, if it has a name for it. */
const untilKnown = 1000;

/**
 * Tells whether the device is connected, now and at each change. Nothing is told before the phone knows: what the start
 * asks for without a network would fail, and much of it doesn't come again with the connection.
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
