import { createTexts } from '@/core/texts';

export const cardTexts = createTexts({
  PAY_BY_CARD: ['Magbayad gamit ang card', 'Pay by card'],
  CARD_NUMBER: ['Numero ng card', 'Card number'],
  EXPIRY: ['Hanggang (MM/YY)', 'Valid until (MM/YY)'],
  CVV: ['CVV', 'CVV'],
  WHERE_IS_CVV: ['Nasaan ito?', 'Where is it?'],
  USE_CARD: ['Gamitin ang card na ito', 'Use this card'],
  NOT_CHARGED_YET: [
    'Sisingilin lang ang card kapag nag-order ka na. Hindi itinatago ng app ang numero nito.',
    "Your card is charged only once you place the order. The app doesn't keep its number.",
  ],
  LEARN_MORE: ['Alamin pa ang pagbayad gamit ang card', 'Learn more about paying by card'],
  WRONG_NUMBER: ['Tingnan ulit ang numero ng card.', 'Please check the card number.'],
  WRONG_EXPIRY: ['Tingnan ulit ang petsa sa card.', 'Please check the date on the card.'],
  WRONG_CVV: ['3 o 4 na numero ang CVV.', 'The CVV has 3 or 4 digits.'],
  NO_CONNECTION: [
    'Hindi naipadala. Tingnan ang internet mo at subukan ulit.',
    "It couldn't be sent. Check your connection and try again.",
  ],
  CHECKING_CARD: ['Tinitingnan ang card mo…', 'Checking your card…'],
  CHECK_CARD_DETAILS: ['Check Card Details:', 'Check Card Details:'],
  PAGE_NOT_LOADED: ['Hindi makuha ang form para sa card.', "The card form couldn't be loaded."],
  PAY_ANOTHER_WAY: ['Magbayad sa ibang paraan', 'Pay another way'],

  SAAN_MAKIKITA_ANG_CVV: ['Saan makikita ang CVV?', 'Where is the CVV?'],
  CVV_DESCRIPTION_INFO: [
    'Ito ang 3 numero sa likod ng card mo, sa tabi ng pirma.',
    'It is the 3 digits on the back of your card, beside the signature.',
  ],
  GOT_IT: ['OK, nakuha ko', 'Got it'],

  FAQ_TITLE: ['Pagbayad gamit ang card', 'Paying by card'],
  FAQ_SUBTITLE: ['Mga madalas itanong', 'What owners ask most'],
  CC_FAQ_HEADER_1: ['Kailan sisingilin ang card ko?', 'When is my card charged?'],
  CC_FAQ_HEADER_1_TEXT: [
    'Kapag nag-order ka at pumayag na ang bangko mo. Puwede ka pang bumalik bago iyon.',
    'When you place the order and your bank has agreed. Until then you can still go back.',
  ],
  CC_FAQ_HEADER_2: ['May dagdag bang bayad?', 'Does it cost more?'],
  CC_FAQ_HEADER_2_TEXT: [
    'May processing fee ang card. Makikita mo ito bago ka magbayad.',
    'Cards have a processing fee. You see it before you pay.',
  ],
  CC_FAQ_HEADER_3: ['Paano kung makansela ang order?', 'What if my order is cancelled?'],
  CC_FAQ_HEADER_3_TEXT: [
    'Ibabalik ang bayad sa card mo. Maaaring abutin ito ng ilang araw.',
    'Your card gets the payment back. This can take some days.',
  ],
  LEARN_MORE_FROM_WEBSITE: ['Alamin pa sa website', 'Learn more on our website'],
});
