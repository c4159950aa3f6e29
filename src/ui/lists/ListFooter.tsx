import { useEffect, useState } from 'react';
import { Loader } from '@/ui/loaders/Loader';
import { uiTexts } from '@/ui/texts';
import { ZTEmptyList } from './ZTEmptyList';

interface ListFooterProps {
  loading?: boolean;
  /** After the loading has ended, waits one more second before it shows the message for an empty list. */
  delay?: boolean;
  loadingMessage?: string;
  emptyMessage?: string;
}

/** For a list without rows. It shows a loader while the rows load. If no rows come, it shows a message. */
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
