export const authScreenTestIds = {
  EDUCATION_1_SCREEN: {
    HEADER: 'education-1-header',
    SUB_HEADER: 'education-1-sub-header',
    LABEL: 'education-1-label',
    NEXT_BUTTON: 'education-1-next-btn',
  },
  EDUCATION_2_SCREEN: {
    HEADER: 'education-2-header',
    SUB_HEADER: 'education-2-sub-header',
    LABEL: 'education-2-label',
    START_SHOPPING_BUTTON: 'education-2-start-shopping-btn',
  },
  TERMS_TEMPLATE_SCREEN: {
    TITLE_CONTAINER: '-title',
    TEMPLATE_CONTAINER: '-text',
    ACCEPT_BUTTON: '-accept-btn',
    DO_NOT_ACCCEPT_BUTTON: '-refuse-btn',
  },
  TERMS_CONDITION_DATA_PRIVACY_SCREEN: {
    TERMS_CONDITION_DATA_PRIVACY_SCREEN_HEADER: 'policies',
    TERMS_CONDITION_DATA_PRIVACY_TERMS_TAB: 'policies-terms-tab',
    TERMS_CONDITION_DATA_PRIVACY_POLICY_TAB: 'policies-privacy-tab',
    TERMS_CONDITION_DATA_PRIVACY_PRIMARY_BTN: 'policies-go-back-btn',
    TERMS_CONDITION_DATA_TAB_TABLE_CONTENT: 'policies-terms-section-',
    TERMS_PRIVACY_POLICY_TAB_TABLE_CONTENT: 'policies-privacy-section-',
  },
} as const;
