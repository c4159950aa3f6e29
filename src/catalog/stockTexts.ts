import { createTexts } from '@/core/texts';

/** Texts about products that are out of stock, and about the message when they are back. */
export const texts = createTexts({
  SABIHAN_AKO_PAG_MAY_STOCKS_NA_SA: ['Sabihan ako pag meron na', 'Tell me when it is back'],
  WAIT_KA_LANG_TOVRANI: ['Wait ka lang!', 'Hang tight!'],
  NOTIFY_ME_SUB_TITLE: [
    'Mabilis maubos ang item na ito. I-tap ulit ang “I-message ako” at sasabihan ka namin pag meron na.',
    'This item sells out fast. Tap “Message me” again, and we’ll tell you once it is back.',
  ],
  NOTIFY_FLASH_MSG: ['Makakatanggap ka ng message pag meron na.', 'You’ll get a message once it is back.'],

  OSTREL: ['Ibang supplier', 'Another supplier'],

  // The dialog that offers other products if one is out of stock
  OOS_MODAL_TITLE: ['Nire-restock pa ito', 'We’re restocking this'],
  OOS_MODAL_SUBTITLE: ['Baka magustuhan mo ang mga ito.', 'You may like one of these.'],
  OOS_MODAL_PRIMARY_BUTTON_LABEL: ['OK, hihintayin ko', 'OK, I’ll wait'],
});
