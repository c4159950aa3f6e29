import { removeSpecialCharacters } from '@/core/values/textHelpers';

/**
 * The test id of an element: `<View {...getID('name')} />`. The id isn't an accessibility label, because a screen
 * reader would read it aloud.
 */
export const getID = (name = ''): { testID?: string } =>
  name ? { testID: name.toLowerCase().replace(/[.,]/g, '').replace(/\s/g, '-') } : {};

/** The name of a category as part of an id. */
export const formatCategoryNameForTestId = (name: string) => removeSpecialCharacters(name).replace(/\s+/g, '-');

/** The last parts of the ids of a component's elements. The component's own id comes first. */
export const testIdSuffixes = {
  ZT_BUTTON: { IMG: '-img', LABEL: '-label', RIGHT_ICON_IMG: '-right-icon-img' },
  BACK_BUTTON: {
    HEADER_BACK_BUTTON: '-header-back-btn',
    HEADER_BACK_BTN_VIEW_GROUP_1: '-header-back-btn-view-group-1',
    HEADER_BACK_BUTTON_TEXT: '-header-back-btn-text',
    HEADER_ICON_BUTTON: '-header-{icon}-btn',
    HEADER_ICON_BTN_VIEW_GROUP_1: '-header-{icon}-btn-view-group-1',
    HEADER_ICON_BUTTON_TEXT: '-header-{icon}-btn-text',
  },
  SEPARATOR: { BIG_SEPERATOR: '-big-separator', SMALL_SEPERATOR: '-small-separator' },
  ZT_HEADER: {
    HEADER: '-zt-header',
    VIEW_GROUP: '-zt-header-view-group',
    ANIMATED_TEXT: '-zt-header-animated-text',
    LEFT_ICON_BTN: '-zt-header-left-icon-btn',
  },
  ZT_PUBLIC_SCREEN_HEADER: {
    TITLE_CONTAINER: '-zt-screen-header-title-container',
    TITLE: '-zt-screen-header-title',
    SUB_TITLE: '-zt-screen-header-subtitle',
  },
  ZT_TEXT_ACTION_BUTTON: { BTN_CONTAINER: '-button-container', TXT_BTN_HEADER: '-txt-btn-header', TXT_BTN: '-txt-btn' },
  ZT_TEXT_INPUT: {
    LABEL_CONTAINER: '-label-container',
    LABEL: '-label',
    RIGHT_LABEL: '-right-label',
    INPUT_CONTAINER: '-input-container',
    INPUT_CONTAINER_1: '-input-container-1',
    INPUT_ERROR_CONTAINER: '-input-error-container',
    INPUT_ERROR_TXT: '-input-error-txt',
    INPUT_BOTTOM_TXT: '-input-bottom-txt',
  },
  ZT_MODAL: {
    LOGO: '-logo',
    TITLE: '-title',
    SUB_TITLE: '-sub-title',
    MODAL_CONTENT: 'modal-content',
    MODAL: 'modal-overlay',
  },
  INPUT_FIELD_SCAN_QR: { SCAN_QR: '-scan-qr' },
  ZT_FAKE_TEXT_INPUT: { SELECT_INPUT: '-select-input' },
  HEADER: { SEARCH_BAR: 'search-bar', MY_CART: 'my-cart' },
  BOTTOM_TAB: { BOTTOM_NAV: 'bottom-nav-bar' },
  FLASH_SALE_CAROUSEL: {
    FLSAH_SALE_HEADER: 'flash-sale',
    FLASH_SALE_TIMER: 'flash-sale-timer',
    FLASH_SALE_SKU: 'flash-sale-sku',
  },
  VOUCHERS: { SEE_ALL_PROMOS_BTN: 'see-all-promos-btn' },
  ZT_CHECK_BOX: { CHECK_BOX: 'check-box' },
  ZT_KEYPAD: {
    MAPPED_IDS_TO_LABELS: { '.': 'dot', '-': 'dash', ',': 'comma', '⌫': 'backspace', _: 'underscore' },
  },
} as const;
