import { useState } from 'react';
import { getWallets as readCoins } from '@/profile/requests/userData';

/**
 * Loads the store's coins again into the user's record. While they load, a second call does nothing.
 * @public
 */
export const useGetTokara = ({ onCompleted, onError }: { onCompleted?: () => void; onError?: () => void } = {}) => {
  const [loading, setLoading] = useState(false);
  const getWallets = async () => {
    if (loading) return;
    setLoading(true);
    const isRead = await readCoins();
    setLoading(false);
    if (isRead) onCompleted?.();
    else onError?.();
  };
  return { getWallets, loading };
};
