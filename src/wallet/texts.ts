import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { BrivoWallet } = productNames;

export const texts = createTexts({
  NOT_ENOUGH_TOKARA: [`Kulang ang ${BrivoWallet} mo`, `Your ${BrivoWallet} isn't enough`],
  NOT_ENOUGH_TOKARA_DESCRIPTION: ['Hindi ito kaya ng balanse mo.', "Your balance doesn't cover this payment."],
  TOP_UP_WALLET: ['Mag-top up', 'Top up'],
  CANCEL: ['Hindi muna', 'Not now'],
});
