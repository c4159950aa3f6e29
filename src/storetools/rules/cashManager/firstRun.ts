import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';

/**
 * The introduction screens of the cash manager. Each screen has two keys of `storageKeys`. The first key says that the
 * owner has finished the screen. The second key holds the time when the owner opened it.
 */
export const firstScreens = [
  ['CashManagerIntro', 'IS_CASH_MANAGER_INTRO_SHOWN', 'TTI_START_CASH_MANAGER_INTRO'],
  ['CashManagerSurvey', 'IS_CASH_MANAGER_SURVEY_SHOWN', 'TTI_START_CASH_MANAGER_SURVEY'],
  ['CashManagerGuide', 'IS_CASH_MANAGER_GUIDE_SHOWN', 'TTI_START_CASH_MANAGER_GUIDE'],
  ['CashManagerUpdateCashOnHand', 'IS_CASH_MANAGER_CASH_ON_HAND_SHOWN', 'TTI_START_CASH_MANAGER_UPDATE_CASH_ON_HAND'],
] as const;

/** The amount of cash that the app saves if the owner hasn't typed one. */
export const defaultVal = '0';

export interface SurveyItem {
  id: string;
  question: string;
  iconName: string;
}

export const SURVEY_ITEMS: readonly SurveyItem[] = [
  { id: 'earnings', question: texts.KNOW_EARNINGS, iconName: 'chart-line' },
  { id: 'expenses', question: texts.WATCH_EXPENSES, iconName: 'eye' },
  { id: 'bills', question: texts.PREPARE_BILLS, iconName: 'calendar' },
  { id: 'savings', question: texts.SAVE_UP, iconName: 'coins' },
];

const { STEP_ONE, STEP_TWO, STEP_THREE } = ids.CASH_MANAGER_GUIDE_SCREEN;
const step = (id: string, iconName: string, title: string, info: string) => ({
  id,
  iconName,
  title,
  info,
  testID: ids.CASH_MANAGER_GUIDE_PREFIX + id,
});
export type GuideStep = ReturnType<typeof step>;

export const STEPS: readonly GuideStep[] = [
  step(STEP_ONE, 'wallet', texts.STEP_CASH, texts.STEP_CASH_INFO),
  step(STEP_TWO, 'list-check', texts.STEP_EXPENSES, texts.STEP_EXPENSES_INFO),
  step(STEP_THREE, 'chart-line', texts.STEP_REPORT, texts.STEP_REPORT_INFO),
];
