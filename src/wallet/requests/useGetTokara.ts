import { useState } from 'react';
import { getWallets as readCoins } from '@/profile/requests/userData';

/**
 * Asks anew for the store's coins, which the user's record then has. A press does nothing while they are on their way.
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
