/** The routes of the bottom tabs. The label of a tab can be different. */
export const TAB_NAMES = {
  HOME: 'Home',
  PRODUCTS: 'Products',
  SERVICES: 'Services',
  PAY: 'Pay',
  PAYQRPH: 'ScanQR',
  PAY_SUPPLIER: 'PaySupplier',
  WALLET: 'Wallet',
  BORROW: 'Borrow',
  EXPRESS: 'Express',
  MESSAGES: 'Messages',
  ACTIVITIES: 'Activities',
  ACCOUNT: 'Account',
  MANAGE: 'Manage',
} as const;
export type TabName = (typeof TAB_NAMES)[keyof typeof TAB_NAMES];

export interface TabEntry {
  name: TabName;
  order: number;
  priority: number;
  visible: boolean;
}

export interface PartnerConfig {
  bottomTabs: Record<string, TabEntry>;
}

const tabs = (shown: readonly TabName[], hidden: readonly TabName[]): PartnerConfig => ({
  bottomTabs: Object.fromEntries(
    [...shown, ...hidden].map((name, order) => [
      name.toLowerCase(),
      { name, order, priority: 0, visible: shown.includes(name) },
    ]),
  ),
});

/** `orderingTabs` are the tabs of a store that can order stock. `eServiceTabs` are the tabs of a store that can't. */
export const orderingTabs = tabs(['Home', 'Products', 'Pay', 'Services', 'Account', 'Messages'], ['Express']);
export const eServiceTabs = tabs(['Services', 'Products', 'Borrow', 'Pay', 'Account', 'Messages'], ['Express']);
