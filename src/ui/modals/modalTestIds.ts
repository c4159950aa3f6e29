/** The ids of parts of dialogs and sheets. An id that begins with a hyphen follows the caller's own id. */
export const modalTestIds = {
  SERVICE_ITEM_NOT_ACTIVATED: {
    SUB_HEADER: '-sub-header-container',
    BUTTON_1: '-button-1-container',
    BUTTON_2: '-button-2-container',
  },
  CANCEL_ORDER: {
    HEADER_TXT: '-cancel-modal-header-text',
    FOOTER_TXT: '-cancel-modal-footer-text',
    REASON: '-cancel-modal-reason',
    CANCEL_BTN: '-cancel-modal-cancel-btn',
    GO_BACK_BTN: '-cancel-modal-go-back-btn',
  },
  LOADING_MODAL: { LOADING_MODAL: '-loading-modal' },
  CONTINUE_TO_MESSENGER_MODAL: {
    CONTINUE_TO_MESSENGER_MODAL_CLOSE_BTN: '-continue-to-messenger-modal-close-btn',
    CONTINUE_TO_MESSENGER_MODAL_PRIMARY_BTN: '-continue-to-messenger-modal-primary-btn',
  },
  NOT_QUALIFIED: 'tokara-not-qualified-modal',
  NO_PHOTO_ACCESS: 'no-photo-access-modal',
  LINKED_BANK_STATUS: { RELINK_CONFIRM: 'wallet-relink-confirm', RELINK_CANCEL: 'wallet-relink-cancel' },
  INVITE_SUKI_MODAL: {
    INVITE_SUKI_TO_SIGN_UP_MODAL_BTN: 'invite-suki-to-sign-up-modal-btn',
    INVITE_SUKI_CANCEL_MODAL_BTN: 'invite-suki-cancel-modal-btn',
  },
  TERMS_DATA_PRIVACY_MODAL: {
    TERMS_DATA_PRIVACY_MODAL_AGREE_BTN: 'terms-data-privacy-modal-agree-btn',
    TERMS_DATA_PRIVACY_MODAL_CANCEL_BTN: 'terms-data-privacy-modal-cancel-btn',
    /** Followed by the link's URL. */
    TERMS_DATA_PRIVACY_MODAL_LINK: 'terms-data-privacy-modal-link-',
  },
  PRE_CANCEL_ORDER: { CLOSE_BTN_ID: 'close-pre-cancel-bottomsheet-btn' },
  FMCG_ORDERING: { PRE_ORDER_EVAL_CLOSE_BTN_ID: 'pre-eval-close-bottomsheet-btn' },
} as const;
