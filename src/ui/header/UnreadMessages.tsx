import type { ReactNode } from 'react';
import { slot } from '@/core/slots';
import './slots';

/** Calls its child with the number of unread messages, and draws the result. */
export const UnreadMessages = ({ children }: { children: (count: number) => ReactNode }) => {
  const Count = slot('UnreadMessages');
  return Count ? <Count>{children}</Count> : children(0);
};
