import type { PartnerConfig, TabName } from '@/contract/tabs';
import { TAB_NAMES } from '@/contract/tabs';

const { HOME, PRODUCTS, SERVICES } = TAB_NAMES;

/**
 * The tabs of a configuration, from left to right. If `isEserveFirst` is true, the services come first, and there is no
 * home tab.
 */
export const listTabs = ({ bottomTabs = {} }: Partial<PartnerConfig> = {}, isEserveFirst = false): TabName[] => {
  const entries = Object.values(bottomTabs).sort((a, b) => a.order - b.order || a.priority - b.priority);
  const names = entries.filter(({ visible }) => visible).map(({ name }) => name);
  if (!isEserveFirst) return names;
  const first = [SERVICES, PRODUCTS].filter((name) => names.includes(name));
  return [...first, ...names.filter((name) => name !== SERVICES && name !== PRODUCTS && name !== HOME)];
};
