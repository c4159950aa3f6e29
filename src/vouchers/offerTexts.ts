import { createTexts } from '@/core/texts';

/** Texts for offers that last a short time, such as early-morning deals. */
export const offerTexts = createTexts({
  // Offers that end if the owner doesn't check out in time
  TOC_CHECKOUT_NA: ['Checkout na', 'Check out'],
  TOC_MAMAYA_NA: ['Mamaya na', 'Later'],
  OFFER_END_IN: ['Matatapos sa', 'Ends in'],
  OFFER_HAS_ENDED: [
    'Tapos na ang offer. Wala na ito sa kabuuan ng order mo.',
    'The offer has ended. Your order total is without it now.',
  ],

  // Coupons for a payment
  CHOOSE_A_PROMO: ['Pumili ng promo', 'Choose a promo'],
  ONE_PROMO: ['Isa lang ang magagamit sa bawat bayad.', 'One for each payment.'],
  PAY_WITHOUT_PROMO: ['Magpatuloy nang walang promo', 'Go on without a promo'],
  PROMO_NOT_APPLIED: [
    'Hindi nagamit ang promo. Subukan ulit, o magpatuloy nang wala ito.',
    'The promo couldn’t be used. Try again, or go on without it.',
  ],
  THE_PROMO_IS_NOT_AVAILABLE: ['Hindi mo na magagamit ang promo na ito', 'This promo can’t be used any more'],
  LOVARA_PROMO_CASHBACK: ['Cashback ng promo', 'Promo cashback'],
  rebateText: [
    (amount: string) => `Makukuha mo ang ${amount} sa wallet mo pagkatapos ng bayad.`,
    (amount: string) => `You will get ${amount} in your wallet after the payment.`,
  ],

  // Early-morning deals
  SEVEN_AM_DEALS_TITLE: ['7 AM Deals', '7 AM Deals'],
  UPCOMING_DEALS_TITLE: ['Susunod na 7 AM Deals', 'Next 7 AM Deals'],
  SEVEN_AM_DEALS_SUB_TITLE: ['Araw-araw, 7 hanggang 9 AM', 'Every day from 7 to 9 AM'],
  STARTS_IN: ['Magsisimula sa', 'Starts in'],
  REMIND_ME: ['Paalalahanan ako', 'Remind me'],
  AND_MANY_MORE: ['At marami pang iba', 'And many more'],
  AND_MANY_MORE_DEALS: ['At marami pang deal', 'And many more deals'],
  DEALS_STILL_CLOSED: [
    'Magbubukas ang mga deal na ito ng 7 AM. Balikan mo rito.',
    'These deals open at 7 AM. Look for them here.',
  ],
  LOCKED_DEAL: ['Deal na bubuksan pa', 'A deal that is still to come'],
});
