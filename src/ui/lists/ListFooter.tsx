import { useEffect, useState } from 'react';
import { Loader } from '@/ui/loaders/Loader';
import { uiTexts } from '@/ui/texts';
import { ZTEmptyList } from './ZTEmptyList';

interface ListFooterProps {
  loading?: boolean;
  /** Waits one more second after the loading has ended. Only then does it show the message for an empty list. */
  delay?: boolean;
  loadingMessage?: string;
  emptyMessage?: string;
}

/** Stands in a list without rows. It shows a loader while the rows load, and a message if there are none. */
export const ListFooter = ({ loading = true, delay = true, loadingMessage, emptyMessage }: ListFooterProps) => {
  const [isWaiting, setWaiting] = useState(delay);
  useEffect(() => {
    setWaiting(delay);
    if (loading || !delay) return;
    const timer = setTimeout(() => setWaiting(false), 1000);
    return () => clearTimeout(timer);
  }, [loading, delay]);
  return loading || isWaiting ? (
    <Loader message={loadingMessage} />
  ) : (
    <ZTEmptyList message={emptyMessage || uiTexts.NO_DATA} />
  );
};
