import { createTexts } from '@/core/texts';

export const termsTexts = createTexts({
  ACCEPT: ['Pumapayag ako', 'I agree'],
  DO_NOT_ACCEPT: ['Hindi ako payag', "I don't agree"],
  SORRY: ['Kailangan ang pagpayag mo', 'We need you to agree'],
  CANT_GO_ON: ['Hindi natin ito maitutuloy kung hindi ka payag.', "We can't go on with this unless you agree."],
  GO_BACK: ['Bumalik', 'Go back'],
});
