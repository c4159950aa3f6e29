import { iconNames } from '@/contract/names/iconNames';
import type { EServicePayload, EServiceTransactionEntry } from '@/contract/records/eServicePayment';
import { parseJSONObjectString } from '@/core/values/json';
import { prefixMobileNumberWith0 } from '@/core/values/mobileNumbers';
import { outcomeTexts as texts } from '@/eservices/outcomeTexts';
import type { Palette } from '@/ui/theme/palette';
import { isTelcoFailed, isTelcoProcessing, isTelcoSuccessful } from './outcomes';

/** A message about recent loads, above the list of providers. */
export interface LoadPrompt {
  title: string;
  description: string;
  prefixIcon: string;
  suffixIcon: string;
  textColor: string;
  backgroundColor: string;
  /** The name of this message in events. */
  screenCategory: string;
  /** Set if the message is about a single load. */
  order_id?: string;
  /** Set if the message tells how this load has ended. */
  standing?: 'paid' | 'notPaid';
}

const news = (theme: Palette) => ({
  suffixIcon: iconNames.CHEVRON_RIGHT,
  textColor: theme.warningText,
  backgroundColor: theme.warningBG,
  description: texts.UPDATES_DESCRIPTION,
});

const one = (title: string, sku = '', name = '') => ({
  title,
  // Keep a phone number on one line.
  description: [sku, texts.TO, name.replace(/(\d) (?=\d)/g, '$1\u00a0')].filter(Boolean).join(' '),
});

/** The messages for all states of the recent loads. */
export const TRANSACTION_STATUS_SNACKBAR = {
  MULTIPLE_UPDATES: (theme: Palette): LoadPrompt => ({
    ...news(theme),
    title: texts.UPDATES,
    prefixIcon: iconNames.CIRCLE_INFO,
    screenCategory: 'Multiple updates',
  }),
  ALL_PROCESSING: (theme: Palette): LoadPrompt => ({
    ...news(theme),
    title: texts.ALL_PROCESSING,
    prefixIcon: iconNames.CLOCK,
    screenCategory: 'All processing',
  }),
  SINGLE_SUCCESSFUL: (theme: Palette, sku?: string, name?: string): LoadPrompt => ({
    ...news(theme),
    ...one(texts.ONE_SUCCESSFUL, sku, name),
    prefixIcon: iconNames.CIRCLE_CHECK,
    textColor: theme.positiveText,
    backgroundColor: theme.surface,
    screenCategory: 'Successful',
  }),
  SINGLE_FAILED: (theme: Palette, sku?: string, name?: string): LoadPrompt => ({
    ...news(theme),
    ...one(texts.ONE_FAILED, sku, name),
    prefixIcon: iconNames.CIRCLE_XMARK,
    textColor: theme.negativeText,
    backgroundColor: theme.negativeBG,
    screenCategory: 'Failed',
  }),
  SINGLE_PROCESSING: (theme: Palette, sku?: string, name?: string): LoadPrompt => ({
    ...news(theme),
    ...one(texts.ONE_PROCESSING, sku, name),
    prefixIcon: iconNames.CLOCK,
    screenCategory: 'Processing',
  }),
};

interface Prompted {
  appTheme: Palette;
  data: readonly EServiceTransactionEntry[];
}

/** The message about recent loads. Returns nothing if there is no news. */
export const getSnackBarPromptObject = ({ appTheme, data }: Prompted): LoadPrompt | undefined => {
  const successful = data.filter(({ status }) => isTelcoSuccessful(status));
  const failed = data.filter(({ status }) => isTelcoFailed(status));
  const pending = data.filter(({ status }) => isTelcoProcessing(status));
  const groups = [successful, failed, pending].filter(({ length }) => length);
  if (groups.length > 1 || successful.length > 1 || failed.length > 1) {
    return TRANSACTION_STATUS_SNACKBAR.MULTIPLE_UPDATES(appTheme);
  }
  if (pending.length > 1) return TRANSACTION_STATUS_SNACKBAR.ALL_PROCESSING(appTheme);
  const load = groups[0]?.[0];
  if (!load) return;
  const { sku, name, order_id } = parseJSONObjectString<EServicePayload>(load.payload);
  const kind = successful.length ? 'SINGLE_SUCCESSFUL' : failed.length ? 'SINGLE_FAILED' : 'SINGLE_PROCESSING';
  const prompt = TRANSACTION_STATUS_SNACKBAR[kind];
  return {
    ...prompt(appTheme, sku, name || prefixMobileNumberWith0(load.phone_number)),
    order_id,
    standing: successful.length ? 'paid' : failed.length ? 'notPaid' : undefined,
  };
};
