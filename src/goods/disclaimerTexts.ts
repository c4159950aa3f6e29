import { createTexts } from '@/core/texts';

export const disclaimerTexts = createTexts({ I_UNDERSTAND: ['Naiintindihan ko', 'I understand'] });
