/** Turns "CONTINUE_BTN" into "-continue-btn". The id of the screen comes before it. */
const suffixes = <const K extends string>(keys: readonly K[]) =>
  Object.fromEntries(keys.map((key) => [key, `-${key.toLowerCase().replaceAll('_', '-')}`])) as Readonly<
    Record<K, string>
  >;

export const cashManagerTestIds = {
  CASH_MANAGER_EDUC_PREFIX: 'cash-manager-educ',
  CASH_MANAGER_SURVEY_PREFIX: 'cash-manager-survey',
  CASH_MANAGER_GUIDE_PREFIX: 'cash-manager-guide',
  CASH_MANAGER_CASH_ON_HAND_PREFIX: 'cash-manager-cash-on-hand',
  CASH_MANAGER_FUTURE_EXPENSE_PREFIX: 'cash-manager-future-expense',
  CASH_MANAGER_HOME_PREFIX: 'cash-manager-home',
  CASH_MANAGER_ADD_CASH_EXPENSE_PREFIX: 'cash-manager-add-expense',
  CASH_MANAGER_TODAY_CATEGORY_PREFIX: 'cash-manager-today-category',
  CASH_MANAGER_FUTURE_CATEGORY_PREFIX: 'cash-manager-future-category',
  CASH_MANAGER_SALES_REPORT_PREFIX: 'cash-manager-sales-report',
  CASH_MANAGER_UPDATE_CASH_PREFIX: 'cash-manager-update-cash',

  CASH_MANAGER_EDUC_SCREEN: suffixes(['CONTINUE_BTN']),
  CASH_MANAGER_SURVEY_SCREEN: suffixes(['HEADER', 'RADIO_BTN', 'MAABOT_INPUT_FIELD', 'CONTINUE_BTN']),
  CASH_MANAGER_GUIDE_SCREEN: suffixes(['STEP_ONE', 'STEP_TWO', 'STEP_THREE', 'CONTINUE_BTN']),
  CASH_MANAGER_CASH_ON_HAND_SCREEN: suffixes(['CASH_INPUT_FIELD', 'CONTINUE_BTN', 'FAQ_BTN']),
  CASH_MANAGER_FUTURE_EXPENSE_MODAL: suffixes(['CLOSE_ICON_BTN', 'TITLE', 'YES_BTN', 'NO_BTN', 'ADDED_AS_EXPENSE_BTN']),
  CASH_MANAGER_HOME_SCREEN: {
    ...suffixes(['FAQ_BTN', 'CASH_AMOUNT_TXT', 'UPDATE_CASH_BTN', 'MY_SALES_REPORT_BTN', 'MY_EXPENSE_TXT']),
    ...suffixes([
      'PREVIOUS_BTN',
      'FUTURE_BTN',
      'DATE_TXT',
      'EXPENSE_NAME_TXT',
      'EXPENSE_AMOUNT_TXT',
      'ADD_EXPENSE_BTN',
    ]),
    MY_CASH_ON_HAND_TXT: '-my-cash-on-hand-text',
  },
  CASH_MANAGER_ADD_EXPENSE_SCREEN: suffixes([
    'TITLE',
    'AMOUNT_INPUT_FIELD',
    'DATE_TODAY',
    'FUTURE_EXPENSE',
    'DATE_PICKER',
    'CATEGORY_PICKER',
    'SAVE_EXPENSE_BTN',
  ]),
  CASH_MANAGER_CATEGORY_MODAL: suffixes([
    'TITLE',
    'ZENTARO',
    'OTHER_SUPPLIERS',
    'UPCOMING_BILLS',
    'OTHER',
    'HOUSEHOLD_NEEDS',
    'BILLS_MAINTENANCE',
  ]),
  /** Despite their name, these ids are in the sheet that asks for the cash. */
  CASH_MANAGER_SALES_REPORT_SCREEN: suffixes(['CASH_INPUT_FIELD', 'UPDATE_CASH_BTN']),
  /** Despite their name, these ids are in the sales report. */
  CASH_MANAGER_UPDATE_CASH_SCREEN: suffixes([
    'FAQ_BTN',
    'REFRESH_BTN',
    'TITLE',
    'LEFT_CHEV_BTN',
    'RIGHT_CHEV_BTN',
    'DATE_TXT',
    'TOTAL_TXT',
    'TOTAL_AMOUNT_TXT',
  ]),
} as const;
