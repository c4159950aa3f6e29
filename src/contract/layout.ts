/** Height of a full-width banner, as a share of the window's width. */
export const BANNER_PERCENTAGE_HEIGHT = 0.42;
export const BOTTOM_NAV_HEIGHT = 64;
/** Makes the touch area of a small icon 44 points wide and high. */
export const SMALL_ICON_HIT_SLOP = { top: 12, bottom: 12, left: 12, right: 12 } as const;
export const VoucherContainer = { VOUCHER_CARD_MARGIN: 14 } as const;
/** @public */
export const TOOLTIPARROW = { UP: 'up', DOWN: 'down' } as const;
