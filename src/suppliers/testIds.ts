/** Ids in the list of suppliers that the store can pay by QR code. */
export const paySuppliersTestIds = {
  POPULAR_SUPPLIER: 'pay-suppliers-home-popular-supplier',
  SUPPLIER_ITEM: 'pay-suppliers-home-supplier-item',
  RE_TRIGGER_VIRTUAL_TOUR: 'pay-suppliers-home-re-trigger-virtual-tour',
  SEARCH: 'pay-suppliers-home-search',
  GET_CASH: 'pay-suppliers-home-get-cash',
  CASH_SHEET: 'pay-suppliers-home-cash-',
} as const;
