import { memo } from 'react';
import { messagePage } from '@/messages/rules/messageContent';
import type { InboxMessageRecord } from '@/messages/state/messagesSlice';
import { InboxImage } from './InboxImage';
import { InboxWebview } from './InboxWebview';

export interface DisplayImageViewProps {
  item: InboxMessageRecord;
  /** Only a message that leads somewhere can be pressed. */
  onPress: () => void;
}

/** What a message shows: a page, a film or a picture. */
export const DisplayImageView = memo(({ item, onPress }: DisplayImageViewProps) => {
  const page = messagePage(item);
  if (page) return <InboxWebview page={page} item={item} onPress={onPress} />;
  return item.image ? <InboxImage item={item} onPress={onPress} /> : null;
});
