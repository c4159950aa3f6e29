import { createTexts } from '@/core/texts';

export const texts = createTexts({ GO: ['Tara', 'Go'] });
