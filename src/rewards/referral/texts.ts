import { createTexts } from '@/core/texts';

export const texts = createTexts({
  // The ways to share a link
  SHARE_VIA_SMS: ['I-text', 'Send a text'],
  SHARE_VIA_MESSENGER: ['Ipadala sa Messenger', 'Send by Messenger'],
  SHARE_VIA_VIBER: ['Ipadala sa Viber', 'Send by Viber'],
  COPY_LINK: ['Kopyahin ang link', 'Copy the link'],
  IS_NOT_INSTALLED_ON_YOUR_DEVICE: ['ay wala sa phone mo.', 'isn’t on your phone.'],

  // The invitation of a customer to the club
  MIRABO_TITLE: ['Imbitahan ang suki', 'Invite your customer'],
  SHARE_SIGN_UP_LINK: [
    'Ipadala ang link. Makukuha ng suki mo ang promo kapag nag-sign up siya.',
    'Send the link. Your customers get the promos when they sign up.',
  ],
  MIRABO_REFERRAL_MESSAGE: [
    'May discount ka sa tindahan ko! Mag-sign up dito: ',
    'You get discounts in my store! Sign up here: ',
  ],

  // The invitation of another store owner to the app
  TELL_A_FRIEND_T_AND_C_PAGE_TITLE: ['Ikuwento sa ibang may tindahan', 'Tell another store owner'],
  TELL_A_FRIEND_T_AND_C_PAGE_SUB_TITLE: [
    'Basahin muna kung paano ang pag-imbita.',
    'Read how inviting others works first.',
  ],
  TELL_A_FRIEND_T_AND_C_INSTRUCTIONS: ['Paano ito gumagana', 'How it works'],
  TELL_A_FRIEND_T_AND_C_CONTENTS: [
    [
      '1. Ipadala ang link mo sa kakilala mong may tindahan.',
      '2. Buksan niya ang link, i-install ang app, at mag-sign up.',
      '3. Kasama ng sign-up niya ang code mo, kaya alam naming ikaw ang nag-imbita.',
      '',
      'Isang beses lang nabibilang ang bawat tindahan. Hindi nabibilang ang tindahang may account na. Ipadala lang ang link sa mga taong kilala mo.',
    ].join('\n'),
    [
      '1. Send your link to somebody you know who has a store.',
      '2. They open it, install the app and sign up.',
      '3. Your code comes with their sign-up, so we know that you invited them.',
      '',
      'Each store counts once. Stores that have an account already don’t count. Send the link only to people you know.',
    ].join('\n'),
  ],
  I_ACCEPT: ['Tinatanggap ko', 'I accept'],
  TELL_A_FRIEND_TITLE: ['Ipadala ang link mo', 'Send your link'],
  TELL_A_FRIEND_SHARE_LINK_SUBHEADER: [
    'Dala nito ang code mo kapag nag-sign up ang kakilala mo.',
    'It carries your code when your friend signs up.',
  ],
  REFERRAL_CODE_HAS_BEEN_COPIED: ['Nakopya na ang link', 'The link is copied'],
  LOADING_REFERRAL_ZTDIALOG: ['Ginagawa ang link mo…', 'Making your link…'],
  LINK_NOT_MADE: ['Hindi nagawa ang link mo. Subukan ulit.', 'Your link could not be made. Please try again.'],
});
