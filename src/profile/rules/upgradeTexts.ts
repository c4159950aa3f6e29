import { createTexts } from '@/core/texts';

export const upgradeTexts = createTexts({
  SUBMIT_YOUR_ID: ['Magpadala ng ID', 'Send your ID'],
  RESUBMIT_KYC: ['Magpadala ulit ng ID', 'Send your ID again'],
  SHARE_GPS_LOCATION: ['I-share ang lokasyon ng tindahan', 'Share the location of your store'],
  RESUBMIT_STORE_LOCATION: ['I-share ulit ang lokasyon', 'Share the location again'],
  SUBMIT_PHOTO_OF_BUSINESS: ['Magpadala ng litrato ng negosyo', 'Send a photo of your business'],
  RESUBMIT_PHOTO: ['Magpadala ng bagong litrato', 'Send a new photo'],
  LOAD_SMALL: ['load', 'load'],
  BILLS_PAY_SMALL: ['bills payment', 'bills payment'],
  LOAD_NG_GAMING_PINS: ['gaming pins', 'gaming pins'],
  CASH_IN_SMALL_ALL: ['cash-in', 'cash-in'],
});
