import { createTexts } from '@/core/texts';

export const texts = createTexts({
  // The ways to share a link
  SHARE_VIA_SMS: ['I-text', 'Send a text'],
  SHARE_VIA_MESSENGER: ['Ipadala sa Messenger', 'Send by Messenger'],
  SHARE_VIA_VIBER: ['Ipadala sa Viber', 'Send by Viber'],
  COPY_LINK: ['Kopyahin ang link', 'Copy the link'],
  IS_NOT_INSTALLED_ON_YOUR_DEVICE: ['– wala ito sa phone mo.', 'isn’t on your phone.'],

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

  // Inviting another store owner to the app
  TELL_A_FRIEND_T_AND_C_PAGE_TITLE: ['Ikuwento sa ibang may tindahan', 'Tell another store owner'],
  TELL_A_FRIEND_T_AND_C_PAGE_SUB_TITLE: [
    'Basahin muna kung paano ang pag-imbita.',
    'Read how inviting others works first.',
  ],
  TELL_A_FRIEND_T_AND_C_INSTRUCTIONS: ['Paano ito gumagana', 'How it works'],
  STEP_SEND: [
    'Ipadala ang link mo sa kakilala mong may tindahan.',
    'Send your link to somebody you know who has a store.',
  ],
  STEP_SIGN_UP: ['Sa link, i-install niya ang app at mag-sign up.', 'They install the app from there, and sign up.'],
  STEP_COUNTS: [
    'Kasama sa sign-up ang code mo, kaya alam naming ikaw ang nag-imbita.',
    'Your code comes with their sign-up, so we know that you invited them.',
  ],
  WHO_COUNTS: [
    'Isang beses nabibilang ang bawat bagong tindahan. Ipadala lang ang link sa mga kakilala mo.',
    'Each new store counts once. Send the link only to people you know.',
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
