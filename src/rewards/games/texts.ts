import { createTexts } from '@/core/texts';

export const texts = createTexts({
  PLAY_NOW: ['Laro na', 'Play now'],
  MATCH_YOUR_VUDARUR_GAME: ['Pagparesin ang paninda', 'Match the goods'],
  BLOCKS_GAME: ['Saluhin ang coins', 'Catch the coins'],
});
