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
} as const;
