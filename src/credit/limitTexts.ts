import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = productNames;

/** Texts for requesting a higher limit. */
export const limitTexts = createTexts({
  CHOOSE_CREDIT_LINE_INCREASE: ['Aling limit ang gusto mong taasan?', 'Which limit do you want to raise?'],
  CURRENT_LIMIT: ['Limit ngayon:', 'Now:'],
  LIMITS_NOT_LOADED: ['Hindi makuha ang mga limit mo.', "Your limits couldn't be loaded."],
  NO_LINES: ['Wala ka pang limit na puwedeng taasan ngayon.', 'There is no limit of yours that can be raised for now.'],
  REQUEST_LIMIT_INCREASE: ['Magkanong limit ang kailangan mo?', 'Which limit do you need?'],
  NEW_LIMIT: ['Bagong limit', 'New limit'],
  MINIMUM_LIMIT: [
    (least: string, step: string) => `${least} pataas, kada ${step}.`,
    (least: string, step: string) => `${least} or more, in steps of ${step}.`,
  ],
  MAXIMUM_LIMIT: [(most: string) => `Hanggang ${most} lang.`, (most: string) => `${most} at most.`],
  SUBMIT_REQUEST: ['Ipadala ang request', 'Send my request'],
  SENDING_REQUEST: ['Ipinapadala ang request mo…', 'Sending your request…'],
  NO_ANSWER: [
    'Hindi pa namin alam kung dumating ang request mo. Ipadala ulit: isang beses lang ito mabibilang.',
    "We don't know yet whether your request arrived. Send it again: it counts once.",
  ],

  LIMIT_REQUESTED: ['limit na hihilingin', 'limit that you ask for'],
  REQUEST_LIMIT_SHEET_HEADER: ['Tama ba ang halaga?', 'Is this the right amount?'],
  REQUEST_LIMIT_SHEET_DESCRIPTION: [
    'Pagkapadala, hindi ka muna makakahiling ulit sa loob ng ilang araw.',
    "Once it is sent, you can't ask again for some days.",
  ],
  REQUEST_LIMIT_SHEET_PRIMARY_BTN: ['Oo, ipadala', 'Yes, send it'],
  REQUEST_LIMIT_SHEET_SECONDARY_BTN: ['Baguhin ang halaga', 'Change the amount'],

  PROCESSING_LEDRA_INCREASE_REQUEST: ['Natanggap ang request mo', 'We have your request'],
  PROCESSING_LEDRA_INCREASE_REQUEST_SUBTITLE: ['Karaniwang may sagot sa loob ng', 'The answer usually comes within'],
  TWENTY_FOUR_HOURS: ['24 oras.', '24 hours.'],
  PROCESSING_LEDRA_INCREASE_REQUEST_DESCRIPTION: [
    `Makikita mo ang bagong limit sa ${Ledra} mo.`,
    `You will see the new limit in your ${Ledra}.`,
  ],
  REQUEST_FAILED: ['Hindi natuloy ang request', "Your request didn't go through"],
  REQUEST_FAILED_DESCRIPTION: ['Hindi nagbago ang limit mo.', 'Your limit stays as it is.'],
  COOLING_PERIOD_TITLE: ['Humiling ka na kamakailan', 'You asked not long ago'],
  COOLING_PERIOD_SUBTITLE: ['Puwede ka ulit humiling simula', 'You can ask again from'],
  TIPS_TO_APPROVE: ['Para mas madaling maaprubahan:', 'To get approved more easily:'],
  USE_LEDRA_TIP: [`Gamitin ang ${Ledra} sa mga order mo.`, `Use ${Ledra} for your orders.`],
  USE_QRPH_TIP: ['Tumanggap ng bayad sa QR Ph.', 'Take payments by QR Ph.'],
  PAY_BILLS_ON_TIME: ['Bayaran ang mga bill sa tamang araw.', 'Pay your bills on time.'],
});
