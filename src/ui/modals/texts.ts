import { createTexts } from '@/core/texts';

export const modalTexts = createTexts({
  COMING_SOON_EXCLAMATION: ['Malapit na!', 'Coming soon!'],

  SORRY: ['Pasensya na', 'Sorry'],
  OUT_OF_STOCK_ANG_ITEM: ['Ubos na muna ang item na ito.', 'This item is out of stock.'],
  SANA_ALL_BUMABALIK: ['Ubos na muna ito', 'Out of stock for now'],
  NAGRERESTOCK_NA_KAMI_NITO: [
    'Nagre-restock na kami. Gusto mo ba ng message pagbalik nito?',
    'We are restocking it. Do you want a message when it is back?',
  ],

  DEAL_ENDED_MODAL_TITLE: ['Tapos na ang 7 AM Deals', 'The 7 AM Deals are over'],
  DEAL_ENDED_MODAL_SUBTITLE: ['Tingnan ang iba pang mabibili ngayon.', 'See what else you can buy today.'],

  SURE_WANT_TO_LEAVE: ['Aalis ka na ba?', 'Leave this page?'],
  WONT_BE_ABLE_TO_LINK_ACCOUNT: ['Hindi pa naka-link ang bangko mo.', 'Your bank is not linked yet.'],
  LINK_ACCOUNT: ['I-link ang bangko ko', 'Link my bank'],

  HANDA_NANG_LUMIPAT_SA_MESSENGER: ['Handa ka nang lumipat sa Messenger?', 'Ready to go to Messenger?'],
  GO_TO_SETTINGS: ['Pumunta sa settings', 'Go to settings'],

  ITEM_IN_CART_SUB_TITLE: ['Tanggalin ito sa cart mo?', 'Remove this from your cart?'],

  HINAHANDA_NA_ANG_QR_MO: ['Hinahanda na ang QR mo', 'Your QR is being prepared'],
  MAKAKATANGGAP_KA_NG_NOTIFICATION_KAPAG_READY_NA: [
    'Makakatanggap ka ng notification kapag ready na ito.',
    'You will get a notification when it is ready.',
  ],

  INVOICE_UNAVAILABLE: ['Wala pa ang invoice', 'There is no invoice yet'],
  INVOICE_UNAVAILABLE_HELP: ['Makipag-ugnayan sa amin kung kailangan mo na ito.', 'Contact us if you need it now.'],
  CONTACT_US: ['Makipag-ugnayan', 'Contact us'],
});
