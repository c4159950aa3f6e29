import { memo } from 'react';
import { messagePage } from '@/messages/rules/messageContent';
import { InboxImage, type InboxImageProps } from './InboxImage';
import { InboxWebview } from './InboxWebview';

/** The media of a message: a page, a video or a picture. */
export const DisplayImageView = memo(({ item, onPress }: InboxImageProps) => {
  const page = messagePage(item);
  if (page) return <InboxWebview page={page} item={item} onPress={onPress} />;
  return item.image ? <InboxImage item={item} onPress={onPress} /> : null;
});
