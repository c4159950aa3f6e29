import { envConfig } from '@/core/settings/envConfig';
import { createTexts } from '@/core/texts';

export const cardFAQTexts = createTexts({
  TITLE: ['Pagbabayad gamit ang card', 'Paying by card'],
  SUBTITLE: ['Mga madalas itanong', 'Frequently asked questions'],
  CC_FAQ_HEADER_1: ['Kailan mababawasan ang card ko?', 'When is my card charged?'],
  CC_FAQ_HEADER_1_TEXT: [
    'Kapag pumayag na ang bangko mo. Kung hindi natuloy ang order, walang mababawas.',
    'Once your bank has agreed. If the order does not go through, nothing is charged.',
  ],
  CC_FAQ_HEADER_2: ['May fee ba?', 'Is there a fee?'],
  CC_FAQ_HEADER_2_TEXT: [
    'Makikita mo ang fee bago ka magbayad. Ang delivery fee ay cash pa rin sa rider.',
    'You see the fee before you pay. The delivery fee is still paid to the rider in cash.',
  ],
  CC_FAQ_HEADER_3: ['Paano kung kanselahin ang order?', 'What if the order is cancelled?'],
  CC_FAQ_HEADER_3_TEXT: [
    'Ibabalik ang buong bayad sa card mo. Maaaring abutin ito ng ilang araw.',
    'Your card gets the full payment back. This can take some days.',
  ],
  GOT_IT: ['OK, nakuha ko', 'Got it'],
  LEARN_MORE_FROM_WEBSITE: ['Alamin pa sa website', 'Learn more on the website'],
  OPEN: ['Tungkol sa bayad sa card', 'About paying by card'],
});

const faq = (title: string, text: string) => ({ title, descriptions: [{ text }] });

export const creditCardFAQContent = {
  FAQs: [
    faq(cardFAQTexts.CC_FAQ_HEADER_1, cardFAQTexts.CC_FAQ_HEADER_1_TEXT),
    faq(cardFAQTexts.CC_FAQ_HEADER_2, cardFAQTexts.CC_FAQ_HEADER_2_TEXT),
    faq(cardFAQTexts.CC_FAQ_HEADER_3, cardFAQTexts.CC_FAQ_HEADER_3_TEXT),
  ],
  buttonLabels: { GOT_IT: cardFAQTexts.GOT_IT, LEARN_MORE_FROM_WEBSITE: cardFAQTexts.LEARN_MORE_FROM_WEBSITE },
  urls: { FAQs: envConfig.CREDIT_CARD_FAQS_URL },
};
