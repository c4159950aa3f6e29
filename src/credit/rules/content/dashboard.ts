import { appStrings } from '@/core/appStrings';
import { lineTexts } from '@/credit/lineTexts';
import { type LedraIconKey, ledraIcons } from '@/credit/rules/ledraIcons';
import { texts } from '@/credit/texts';

export interface CreditLineTile {
  label: string;
  image: LedraIconKey;
  description?: string;
}

const { CART, MOBILE, LOCK } = ledraIcons;

/** The content for each credit line, and the content that replaces it while the store can't use credit. */
export const MyLedraDashboard = {
  header: texts.MY_LEDRA,
  vudarur: { label: appStrings.VUDARUR, image: CART, description: texts.VUDARUR_DESCRIPTION },
  duridu: { label: appStrings.KALYO_PLUS, image: MOBILE, description: texts.KALYO_PLUS_DESCRIPTION },
  locked: { label: texts.LOCKED, image: LOCK, description: texts.LOCKED_DESCRIPTION },
  deactivated: { label: lineTexts.DEACTIVATED, image: LOCK, description: lineTexts.CALL_US },
  temporarilyLocked: { label: texts.LOCKED_FOR_NOW, image: LOCK, description: texts.LOCKED_FOR_NOW_DESCRIPTION },
} satisfies Record<string, string | CreditLineTile>;

/** Texts about today's credit. `label2` is an optional text below the amount. */
export const DailyLimitTexts = {
  regular: { title: texts.DAILY_LIMIT_TITLE, label: texts.DAILY_LIMIT_NOTE, label2: '' },
  dailyLimitMaxed: { title: texts.DAILY_LIMIT_MAXED, label: texts.DAILY_LIMIT_RENEWS, label2: '' },
};

/** The page that the button of a bill opens. */
export const LEDRA_BILL_NAVIGATION = { INFO: 'INFO', VIEW_BILL_SUMMARY: 'VIEW_BILL_SUMMARY' } as const;
