import { isFeatureEnabled } from '@/core/state/featureFlags';
import { type AccountOptionEntry, accountOptions } from './accountOptions';

export type AccountRow =
  | { kind: 'heading'; label: string; section: string }
  | { kind: 'option'; label: string; option: AccountOptionEntry; isLastItem: boolean };

/** The rows that the account tab shows. A heading without options is left out. */
export const shownOptions = (flags: Readonly<Record<string, unknown>>): AccountRow[] =>
  accountOptions.flatMap(({ label, section, options }) => {
    const shown = options.filter(
      ({ flag, isShown }) => (!flag || isFeatureEnabled(flags, flag)) && (!isShown || isShown()),
    );
    if (!shown.length) return [];
    return [
      { kind: 'heading', label, section },
      ...shown.map((option): AccountRow => {
        const isLastItem = option === shown.at(-1);
        return { kind: 'option', label: option.label, option, isLastItem };
      }),
    ];
  });
