import { envConfig } from '@/core/settings/envConfig';
import { createTexts } from '@/core/texts';

const owner = envConfig.USER_PERSONA;

export const statusTexts = createTexts({
  PAYMENT_PENDING: ['Pinoproseso ang bayad', 'Processing your payment'],
  EXCLUSIVE_LOCAL_PENDING: [`Wait lang, ${owner}!`, `Hang on, ${owner}!`],
  APPROVED: ['Yay, order placed!', 'Yay, order placed!'],
  READY_TO_PACK: ['Processing naaa!', 'Getting it ready!'],
  PACKED: ['Pak na Packed!', 'All packed!'],
  READY_TO_REDISPATCH: [`For redelivery, sorry ${owner}!`, `For redelivery, sorry ${owner}!`],
  DISPATCHED: [`The wait is almost over, ${owner}!`, `The wait is almost over, ${owner}!`],
  CANCELLED: [`Cancelled, sorry ${owner}!`, `Cancelled, sorry ${owner}!`],
  DELIVERED: ['Delivered na ang order mo. 🥳', 'Your order was delivered. 🥳'],
});
