import { createTexts } from '@/core/texts';

export const noteTexts = createTexts({
  TITLE: ['Mga tala', 'Notes'],
  NO_NOTES: ['Wala ka pang tala sa supplier na ito.', 'You have no notes on this supplier yet.'],
  NOT_LOADED: ['Hindi makuha ang mga tala.', "The notes couldn't be loaded."],
  YOUR_NOTE: ['Ano ang tatandaan mo?', 'What do you want to remember?'],
  NOT_KNOWN: ['Hindi namin alam kung na-save ito. Pindutin ulit.', "We don't know if it was saved. Press again."],
  NOT_DELETED: ['Hindi alam kung nabura ito. Pindutin ulit.', "We don't know if it was deleted. Press again."],
  DELETE: ['Burahin', 'Delete'],
  SURE: [(note: string) => `Burahin ang “${note}”?`, (note: string) => `Delete “${note}”?`],
});
