import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

/** Texts about a payment while it runs and after it has ended. */
export const endingTexts = createTexts({
  YOUR_PAYMENT: ['bayad mo', 'Your payment'],
  WAS_PAID: [(name: string) => `Natuloy ang ${name}`, (name: string) => `${name} went through`],
  WAS_NOT_PAID: [(name: string) => `Hindi natuloy ang ${name}`, (name: string) => `${name} didn't go through`],
  WAS_PAID_OUT: [
    (sum: string) => `Natuloy ang payout. Ibigay sa customer ang ${sum} kung hindi pa.`,
    (sum: string) => `The payout went through. Give the customer ${sum} if you haven't yet.`,
  ],
  IS_NOT_KNOWN: [
    (name: string) => `Pinoproseso pa ang ${name}. Huwag munang ulitin.`,
    (name: string) => `${name} is still being processed. Please don't repeat it yet.`,
  ],
  FOR: ['para sa', 'for'],

  LOAD_SENT: ['Naipadala na ang load!', 'Load sent!'],
  SENT: ['Naipadala na!', 'Sent!'],
  CASH_IN_SENT: ['Pumasok na ang cash-in!', 'Cash-in done!'],
  BILL_PAID: ['Bayad na ang bill!', 'Bill paid!'],
  PAID: ['Tapos na ang bayad!', 'Payment done!'],
  PROCESSING: ['Pinoproseso pa', 'Still being processed'],
  WILL_TELL: [
    'Huwag munang ulitin. Sasabihin namin kung ano ang nangyari.',
    "Please don't repeat it yet. We'll tell you how it ends.",
  ],
  PAID_IN_PART: ['Bahagi pa lang ang bayad', 'Only a part is paid'],
  PAY_THE_REST: [
    (sum: string) => `${sum} pa ang kulang. Puwede mo na itong bayaran.`,
    (sum: string) => `${sum} is left. You can pay it now.`,
  ],
  PROVED: [
    'Nakumpirma mo na ang bayad. Makikita mo sa history kung natuloy ito.',
    'You have confirmed the payment. Your history will show how it ends.',
  ],
  EARLIER_PROCESSING: ['Pinoproseso pa ang nauna.', 'The earlier one is still being processed.'],
  EARLIER_REMITTANCE_SENT: [
    'Natuloy ang nauna mong padala na pareho ang halaga. Kung gusto mo ng isa pa, gawin ulit.',
    'Your earlier one over the same sum went through. For another one, please start again.',
  ],
  EARLIER_REMITTANCE_PROCESSING: [
    'Pinoproseso pa ang nauna mong padala na pareho ang halaga. Kung gusto mo ng isa pa, gawin ulit.',
    'Your earlier one over the same sum is still being processed. For another one, please start again.',
  ],
  PROCESSED: ['Tapos na!', 'Done!'],
  CODE_IN_HISTORY: [
    'Nasa history ang code o reference number para sa customer.',
    "The customer's code or reference number is in your history.",
  ],
  ARRIVES_LATER: [
    'Makukuha ito kapag may text na ang tatanggap.',
    'It can be picked up once the receiver gets a text.',
  ],
  REMITTANCE_FAILED: [
    'Hindi natuloy ang padala. Walang nabawas sa iyo.',
    "It wasn't sent. Nothing was taken from you.",
  ],
  SENT_NOT_KNOWN: [
    'Pinoproseso pa ang padala. Huwag munang ulitin.',
    "It is still being processed. Please don't send it again yet.",
  ],
  COLLECT: ['Singilin sa customer', 'Collect from the customer'],
  HAND_OVER: ['Ibigay sa customer', 'Hand over to the customer'],
  PAID_OUT_BEFORE: [
    'Natuloy na ito kanina. Kung naibigay mo na ang pera, huwag nang ulitin.',
    "It went through before. If you have handed over the money already, don't do it again.",
  ],
  PAYOUT_NOT_KNOWN: [
    'Huwag munang magbigay ng pera. Sasabihin namin kapag natuloy na ito.',
    "Please don't hand over any money yet. We'll tell you once it has gone through.",
  ],
  CHANGE_DETAILS: ['Baguhin ang detalye', 'Change the details'],
  MORE_DETAILS: ['Iba pang detalye', 'More details'],
  SEE_HISTORY: ['Tingnan sa history', 'See it in the history'],
  ALMOST_THERE: ['Salamat, kumpleto na!', 'Thank you, all done!'],
  SERVICE_OPENS_SOON: [
    'Inihahanda na namin ang serbisyo para sa tindahan mo.',
    'We are getting the service ready for your store.',
  ],
  RECEIPT: ['Resibo', 'Receipt'],
  NO_RECEIPT: ['Hindi makuha ang resibo.', "The receipt couldn't be loaded."],
  SEE_RECEIPT: ['Tingnan ang resibo', 'See the receipt'],
  TO_CREDIT: [`Bumalik sa ${productNames.Ledra}`, `Back to ${productNames.Ledra}`],
  TO_SUPPLIERS: ['Bumalik sa mga supplier', 'Back to the suppliers'],
  SEE_MESSAGES: ['Tingnan ang mensahe', 'See the message'],
  TO_SERVICES: ['Bumalik sa mga serbisyo', 'Back to the services'],
});
