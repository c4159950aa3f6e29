import { useSelector } from 'react-redux';
import type { Slots } from '@/core/feature';
import { messagesSlice } from '@/messages/state/messagesSlice';
import '@/ui/header/slots';

export const UnreadMessages = ({ children }: Slots['UnreadMessages']) =>
  children(useSelector(messagesSlice.selectors.messageCount));
