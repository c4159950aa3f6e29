import { createTexts } from '@/core/texts';

export const texts = createTexts({
  MY_REWARDS: ['Mga reward ko', 'My rewards'],
  MY_REWARDS_EMPTY_LIST_MSG: ['Wala ka pang reward. Bumalik sa ibang araw.', 'No rewards yet. Come back another day.'],
  REWARDS_NOT_LOADED: ['Hindi makuha ang mga reward mo.', "Your rewards didn't load."],
  VIEW: ['Tingnan', 'View'],
  REDEEM: ['Kunin', 'Redeem'],
});

export const RedeemRewards = {
  ...createTexts({
    title: ['Libreng WiFi', 'Free WiFi'],
    voucherLabel: ['WiFi voucher code', 'WiFi voucher code'],
    voucherDescription: [
      'Kumonekta sa WiFi, tapos i-type ang code sa page na bubukas.',
      'Connect to the WiFi, then type the code on the page that opens.',
    ],
    voucherRequestMsg: ['Kinukuha ang code mo…', 'Getting your code…'],
    errorTitle: ['Hindi nakuha ang code', "The code didn't come"],
    errorMsg: ['Subukan ulit. Isang code lang ang ibibigay sa iyo.', 'Please try again. You will get one code only.'],
    sku: ['Reward', 'Reward'],
    provider: ['Mula sa', 'From'],
  }),
  bottomSheet: createTexts({
    header: ['Kunin na ang code?', 'Get your code now?'],
    message: ['Magagamit mo lang ito sa loob ng 12 oras.', 'You can use it for the next 12 hours only.'],
  }),
};
