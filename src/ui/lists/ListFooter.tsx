import { useEffect, useState } from 'react';
import { Loader } from '@/ui/loaders/Loader';
import { uiTexts } from '@/ui/texts';
import { ZTEmptyList } from './ZTEmptyList';

interface ListFooterProps {
  loading?: boolean;
  /** Waits one second after loading before it shows the empty state. */
  delay?: boolean;
  loadingMessage?: string;
  emptyMessage?: string;
}

/** Stands under a list. It shows a loader while the rows load, and then the empty state. */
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
