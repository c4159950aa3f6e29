import { createTexts } from '@/core/texts';

export const texts = createTexts({
  INCLUSIONS: ['Kasama sa bundle', 'In this bundle'],
  BUNDLE_INCLUSIONS: ['Laman ng bundle', 'Bundle items'],
  NOTE: ['Paalala:', 'Note:'],
  VIEW_BUNDLE_TERMS: ['Paano ang bundle', 'How bundles work'],
  BUNDLE_TERMS_HEADER: ['Tungkol sa bundle', 'About this bundle'],
  BUNDLE_INCLUSIONS_HEADER: ['Ano ang kasama', 'What you get'],
  BUNDLE_THINGS_TO_REMEMBER: ['Tandaan', 'Good to know'],
  THINGS_TO_REMEMBER1: [
    'Isang item sa cart ang buong bundle. Hindi mababago ang laman nito.',
    'The whole bundle is one item in your cart. Its products can’t be changed.',
  ],
  THINGS_TO_REMEMBER2: ['Maaaring magkahiwalay ang balot ng mga item.', 'Its items may come in separate packs.'],
  MORE_INFORMATION: ['Iba pang detalye', 'More details'],
  BUNDLE_TERMS1: ['Paano kung may kulang?', 'What if something is missing?'],
  BUNDLE_TERMS1_SUB_TEXT: [
    'I-check ang laman bago umalis ang rider, at i-report ang kulang sa detalye ng order.',
    'Check the items before the rider leaves, and report what is missing from the order’s details.',
  ],
  BUNDLE_TERMS2: ['Puwede bang magbalik ng isang item?', 'Can I return one item?'],
  BUNDLE_TERMS2_SUB_TEXT: [
    'Buong bundle lang ang maibabalik, dahil iisa ang presyo nito.',
    'Only the whole bundle can be returned, since it has one price.',
  ],
  BUNDLE_TERMS_BUTTON: ['OK, nakuha ko', 'Got it'],
});
