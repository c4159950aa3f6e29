import type { LedraIconKey } from '@/credit/rules/ledraIcons';

interface MyLedraIconsProps {
  iconName?: LedraIconKey;
  isLocked?: boolean;
}

/** An icon of the pages on store credit. */
export const MyLedraIcons = (_props: MyLedraIconsProps) => null;
