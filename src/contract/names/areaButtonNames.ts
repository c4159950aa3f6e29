import { wordTable } from './nameTable';

/**
 * Names of buttons in events, grouped by the area of the app, because two areas can have a button with the same name.
 */
export const areaButtonNames = {
  BundleSKU: wordTable(['ViewTerms', 'CloseTerms']),
  CashManager: wordTable([
    'ADD_EXPENSE',
    'FAQ',
    'UPDATE_CASH',
    'SALES_REPORT',
    'SALES_REPORT_LEFT',
    'SALES_REPORT_RIGHT',
    'YES',
    'NO',
    'DELETE',
    'CANCEL',
  ]),
  Consignment: wordTable([
    'START_RETURN',
    'CANCEL_RETURN',
    'CONFIRM_RETURN',
    'BACK_TO_ORDER_RETURNS',
    'EXIT_PROCESSING_BUTTON',
    'GO_BACK_RETURNS',
  ]),
  Disclaimer: wordTable(['I_UNDERSTAND_BUTTON']),
  DripQuestionsSurvey: wordTable(['VisualAnalogOption', 'MultiSelectOption', 'SliderValue']),
  HEADER: wordTable(['updateHeader', 'account', 'scanHeader', 'chatHeader', 'cart']),
  Ld2Awareness: wordTable([
    'OPEN_DOOR',
    'QRPH_STAND',
    'GROCERY_CART',
    'CONTINUE',
    'OPTION',
    'SCAN_QR',
    'NUM_PAD',
    'GO_TO_SCAN_SUPPLIERS',
    'NO_SUPPLIERS_LIST',
    'SAVE_AND_CONTINUE',
  ]),
  MiraboInviteSuki: wordTable(['SCAN_MIRABO_QR_CODE', 'INVITE_NEW_SUKIS', 'FAQ', 'INVITE_SUKI_TO_SIGN_UP']),
  OrderConfirm: wordTable(['EDIT_CART']),
  PAY_LANDING: wordTable(['MY_QRPH', 'REQUEST_QRPH', 'PAY_BILL']),
  ScanQRCode: wordTable(['MY_BRIVO_QRPH']),
  ScanToPay: wordTable(['EnterSupplierCode', 'MerchantList']),
  SEVEN_AM_DEALS: wordTable(['AND_MANY_MORE', 'SEVEN_AM_DEALS_BANNER_SKU', 'SEVEN_AM_DRIP_QUESTION_ANSWER']),
  SHIPPER_TOP_UP: wordTable(['TRY_AGAIN', 'CONFIRM_PAYMENT']),
  SUGGESTION_PRODUCT_BLOCK: wordTable(['PROMOBLOCK_VIEW_ALL']),
  Valuro: wordTable(['CLOSE', 'CANCEL', 'CLEAR', 'SHARE_ON_FACEBOOK', 'START', 'EDIT', 'NEXT_ITEM']),
};
