import { useEffect, useState } from 'react';
import { Loader } from '@/ui/loaders/Loader';
import { uiTexts } from '@/ui/texts';
import { ZTEmptyList } from './ZTEmptyList';

interface ListFooterProps {
  loading?: boolean;
  /** Lets the empty state wait a second. */
  delay?: boolean;
  loadingMessage?: string;
  emptyMessage?: string;
}

/** Under a list: a loader while its rows load, then the empty state. */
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
