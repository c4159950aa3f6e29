export const testIds = {
  /** The sheet with which the owner invites a customer. */
  SHARE_VIA_SOCIAL: {
    CLOSE_ICON_BTN: 'mirabo-share-via-social-media-close-icon-btn',
    TITLE: 'mirabo-share-via-social-media-title',
    SMS_BTN: 'mirabo-share-via-social-media-sms-btn',
    FB_BTN: 'mirabo-share-via-social-media-fb-btn',
    VIBER_BTN: 'mirabo-share-via-social-media-viber-btn',
    COPY_BTN: 'mirabo-share-via-social-media-copy-btn',
  },
  TERMS: { TNC_CTA_BTN: 'tell-a-friend-terms-accept-btn' },
  SHARE_LINK: {
    TELL_A_FRIEND_SMS: 'tell-a-friend-sms-btn',
    TELL_A_FRIEND_MESSENGER: 'tell-a-friend-messenger-btn',
    TELL_A_FRIEND_VIBER: 'tell-a-friend-viber-btn',
    TELL_A_FRIEND_CLIPBOARD: 'tell-a-friend-copy-btn',
  },
} as const;
