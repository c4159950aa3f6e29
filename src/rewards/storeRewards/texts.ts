import { createTexts } from '@/core/texts';

export const texts = createTexts({
  MY_REWARDS: ['Mga reward ko', 'My rewards'],
  MY_REWARDS_EMPTY_LIST_MSG: ['Wala ka pang reward. Bumalik sa ibang araw.', 'No rewards yet. Come back another day.'],
  REWARDS_NOT_LOADED: ['Hindi makuha ang mga reward mo.', "Your rewards didn't load."],
  VIEW: ['Tingnan', 'View'],
  REDEEM: ['Kunin', 'Redeem'],

  REDEEM_WIFI: ['Libreng WiFi', 'Free WiFi'],
  WIFI_VOUCHER_CODE: ['WiFi voucher code', 'WiFi voucher code'],
  REDEEM_REWARDS_VOUCHER_DESC: [
    'Kumonekta sa WiFi, tapos i-type ang code sa page na bubukas.',
    'Connect to the WiFi, then type the code on the page that opens.',
  ],
  REDEEM_REWARDS_VOUCHER_REQUEST_MSG: ['Kinukuha ang code mo…', 'Getting your code…'],
  REDEEM_REWARDS_BTM_SHEET_HEADER: ['Kunin na ang code?', 'Get your code now?'],
  REDEEM_REWARDS_BTM_SHEET_MESSAGE: [
    'Magagamit mo lang ito sa loob ng 12 oras.',
    'You can use it for the next 12 hours only.',
  ],
  REDEEM_REWARDS_ERROR_TITLE: ['Hindi nakuha ang code', "The code didn't come"],
  REDEEM_REWARDS_ERROR_MSG: [
    'Subukan ulit. Isang code lang ang ibibigay sa iyo.',
    'Please try again. You will get one code only.',
  ],
  REDEEM_REWARDS_SKU: ['Reward', 'Reward'],
  REDEEM_REWARDS_PROVIDER: ['Mula sa', 'From'],
});
