/** An id that starts with "-" is added to the `BASE` of its group. */
export const qrPhTestIds = {
  onboarding: {
    BASE: 'qrph-onboarding',
    ONBOARDING_FAQS_ACCORDION: '-faqs-accordion',
    GET_FREE_BUTTON: '-get-free-qrph-btn',
  },
  pending: { BASE: 'qrph-pending-screen', CONTAINER: 'qrph-pending-container' },
  qrCodeScreen: {
    BASE: 'qrph-code-activity',
    NEED_HELP_SHEET: '-need-help-sheet',
    STORE_QR_IMAGE: '-store-qr-image',
    DOWNLOAD_BUTTTON: '-download-qr-btn',
    SHARE_BUTTON: '-share-qr-btn',
    STANDEE_IMAGE: '-standee-image',
    STANDEE_STATUS_TEXT: '-standee-status-text',
    VIEW_STATUS_BUTTON: '-view-status-btn',
    LEARN_MORE_BUTTON: '-learn-more-btn',
    REPORT_ISSUE_BUTTON: '-report-issue-btn',
    TOKARA_HISTORY_BUTTON: '-tokara-history-btn',
    FLASH_MESSAGE: 'show-qr-download-status-flash-message',
  },
  applicationStatus: {
    BASE: 'qrph-application-status',
    REFERENCE_NO: '-reference-no',
    STEPS_CONTAINER: '-steps-container',
    STEP: '-step',
  },
} as const;
