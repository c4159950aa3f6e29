import { appStrings } from '@/core/appStrings';
import { productNames } from '@/core/productNames';
import { type LedraIconKey, ledraIcons } from '@/credit/rules/ledraIcons';
import { texts } from '@/credit/texts';

export interface CreditLineTile {
  label: string;
  image: LedraIconKey;
  description?: string;
}

const { CART, MOBILE, LOCK } = ledraIcons;

/** The lines of store credit, and what stands in their place while they can't be used. */
export const MyLedraDashboard = {
  header: productNames.Ledra,
  vudarur: { label: texts.VUDARUR, image: CART, description: texts.VUDARUR_DESCRIPTION },
  duridu: { label: appStrings.KALYO_PLUS, image: MOBILE, description: texts.KALYO_PLUS_DESCRIPTION },
  locked: { label: texts.LOCKED, image: LOCK, description: texts.LOCKED_DESCRIPTION },
  temporarilyLocked: { label: texts.LOCKED_FOR_NOW, image: LOCK, description: texts.LOCKED_FOR_NOW_DESCRIPTION },
} satisfies Record<string, string | CreditLineTile>;

const dailyLimit = (title: string) => ({ title, label: texts.DAILY_LIMIT_NOTE, label2: texts.DAILY_LIMIT_RENEWS });
export const DailyLimitTexts = {
  regular: dailyLimit(texts.DAILY_LIMIT),
  dailyLimitMaxed: dailyLimit(texts.DAILY_LIMIT_MAXED),
};

/** Where the button of a bill leads. */
export const LEDRA_BILL_NAVIGATION = { INFO: 'INFO', VIEW_BILL_SUMMARY: 'VIEW_BILL_SUMMARY' } as const;
