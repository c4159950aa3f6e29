import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';

/** The labels of buttons in pop-ups. Events name a button by its label. */
export const popupButtonNames = {
  ...createTexts({
    Buksan_ang_Zentaro_app: ['Buksan ang app', 'Open the app'],
    Confirm_Tokara_Amount: ['Kumpirmahin ang halaga', 'Confirm the amount'],
    Continue_to_Checkout: ['Tumuloy sa checkout', 'Continue to checkout'],
    Force_LogIn: ['Mag-log in dito', 'Log in here'],
    Huwag_na_i_add_to_cart_ang_tems: ['Huwag nang idagdag', "Don't add them"],
    Invalidate_Session: ['I-log out ang ibang phone', 'Log out the other phone'],
    Ipagpatuloy_ang_Order: ['Ituloy ang order', 'Continue the order'],
    Idagdag_sa_Aking_Order: ['Idagdag sa order ko', 'Add to my order'],
    Request_Tokara_Topup: ['Mag-request ng top-up', 'Request a top-up'],
    Sa_susunod_na_lang: ['Sa susunod na lang', 'Maybe later'],
    Submit_Proof_of_Payment: ['Ipasa ang resibo', 'Send the receipt'],
    Tanggalin_ang_Item: ['Tanggalin ang item', 'Remove item'],
    Tumuloy: ['Tumuloy', 'Continue'],
    TUMULOY: ['Tumuloy', 'Continue'],
  }),
  Checkout: appStrings.CHECKOUT,
  Close: appStrings.CLOSE,
  Confirm: appStrings.CONFIRM,
  Continue: appStrings.CONTINUE,
  Done: appStrings.DONE,
  Go_Back: appStrings.GO_BACK_SMALL,
  Next: appStrings.NEXT,
  NO: appStrings.NO,
  Retry: appStrings.TRY_AGAIN,
  Submit: appStrings.SUBMIT,
  Try_Again: appStrings.TRY_AGAIN,
  YES: appStrings.YES,
};
