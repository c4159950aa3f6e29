import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';

export interface NetworkState {
  /** "wifi", "cellular", "none" … */
  type: string;
  isConnected: boolean;
  isInternetReachable: boolean;
  /** Only for a cellular connection: "3g", "4g" … */
  generation?: string;
}

/**
 * Just after the start, and on a network of an unknown kind, the phone reports the type "unknown" and "not connected".
 * The app may still be able to connect then.
 */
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

/**
 * The app waits this many milliseconds until the phone knows its network. After that, it assumes that there is a
 * connection.
 */
const untilKnown = 1000;

/**
 * Tells whether the device is connected, now and at each change. The first report waits until the phone knows its
 * network. Without that, requests at the start would fail, and many of them aren't repeated later.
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
