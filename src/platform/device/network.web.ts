export interface NetworkState {
  type: string;
  isConnected: boolean;
  isInternetReachable: boolean;
  generation?: string;
}

interface Connection {
  type?: string;
  effectiveType?: string;
}

export const readNetworkState = async (): Promise<NetworkState> => {
  const isOnline = navigator.onLine;
  const { type = 'unknown', effectiveType = '' } = (navigator as { connection?: Connection }).connection ?? {};
  return {
    type: isOnline ? type : 'none',
    isConnected: isOnline,
    isInternetReachable: isOnline,
    ...(type === 'cellular' && { generation: effectiveType }),
  };
};

export const followConnection = (listener: (isConnected: boolean) => void) => {
  const tell = () => listener(navigator.onLine);
  tell();
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
};
