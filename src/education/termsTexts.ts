import { createTexts } from '@/core/texts';

export const termsTexts = createTexts({
  BEFORE_YOU_START_READ_T_AND_C: ['Basahin muna ito bago magpatuloy.', 'Please read this before you go on.'],
  LICENSE_AGREEMENT_TITLE: ['End User License Agreement', 'End User License Agreement'],
  ACCEPT: ['Pumapayag ako', 'I agree'],
  DO_NOT_ACCEPT: ['Hindi ako payag', "I don't agree"],
  SORRY: ['Kailangan ang pagpayag mo', 'We need you to agree'],
  CANT_GO_ON: ['Hindi natin ito maitutuloy kung hindi ka payag.', "We can't go on with this unless you agree."],
});
