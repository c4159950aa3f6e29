import { createTexts } from '@/core/texts';

export const dialogTexts = createTexts({
  SURE_TO_DELETE_THIS_ITEM: ['Sigurado ka bang tatanggalin mo ito?', 'Are you sure you want to remove this?'],
  IKAW_AY_LILIPAT_SA: ['Lilipat ka sa', 'You are switching to'],
  DELIVERY_AMOUNT_AND_TIME_MAY_CHANGE: [
    'Maaaring magbago ang delivery fee at ang araw ng delivery.',
    'The delivery fee and the delivery day may change.',
  ],
  ITEM_ADDED_TO_CART: ['Nasa cart mo na', 'Added to your cart'],
  FOLLOWING_ADDED_TO_CART: ['Idinagdag ang mga ito:', 'These were added:'],
});
