import type { Feature } from '@/core/feature';
import { messagesSlice } from './state/messagesSlice';

export const messages: Feature = { state: [{ slice: messagesSlice, saved: true }] };
