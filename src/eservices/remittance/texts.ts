import { createTexts } from '@/core/texts';

export const remittanceTexts = createTexts({
  // Choosing
  PADALA: ['Padala', 'Remittance'],
  SEND_OR_PAY_OUT: ['Magpadala o magbigay ng pera', 'Send or pay out money'],
  WHAT_IS_NEEDED: ['Ano ang kailangan ng customer mo?', 'What does your customer need?'],
  CHOOSE_PARTNER: ['Pumili ng partner', 'Choose the partner'],
  NO_PARTNERS: ['Wala pang partner para rito ngayon.', 'There is no partner for this right now.'],
  CODE: ['Reference code', 'Reference code'],
  ENTER_CODE: ['Ilagay ang code', 'Enter the code'],
  WHERE_THE_CODE_IS: [
    'Galing ito sa nagpadala. Nasa text o resibo ng customer mo.',
    'The sender gave it to your customer, in a text or on a slip.',
  ],

  // Filling in
  FILL_IN: [
    (name: string) => `Kumpletuhin ang “${name}” para makapagpatuloy.`,
    (name: string) => `Fill in “${name}” to continue.`,
  ],
  NO_FORM: ['Wala pang form ang partner na ito.', 'This partner has no form yet.'],
  FEE_NOT_LOADED: ['Hindi makuha ang processing fee.', 'The processing fee couldn’t be loaded.'],

  // Signature and ID
  SIGNATURE: ['Pirma ng customer', 'The customer’s signature'],
  HAND_OVER: ['Iabot ang phone sa customer para pumirma.', 'Hand your phone to the customer to sign.'],
  TAP_TO_SIGN: ['Pindutin para pumirma', 'Tap to sign'],
  SIGN_HERE: ['Pumirma rito', 'Sign here'],
  SIGN_AGAIN: ['Pumirma ulit', 'Sign again'],
  SIGNED: ['Napirmahan na', 'Signed'],
  SIGNATURE_NOT_SAVED: ['Hindi na-save ang pirma. Subukan ulit.', 'The signature was not saved. Please try again.'],
  VALID_ID: ['Valid ID ng customer', 'The customer’s ID'],
  PHOTOGRAPH_ID: ['Kunan ang ID nang malinaw at buo.', 'Take clear photos of the whole ID.'],
  FRONT: ['Harap ng ID', 'Front of the ID'],
  BACK: ['Likod ng ID', 'Back of the ID'],
  PHOTO_NOT_SAVED: ['Hindi na-save ang photo. Subukan ulit.', 'The photo was not saved. Please try again.'],

  // Before the remittance is sent
  LOOK_OVER: ['Malinaw ba ang lahat?', 'Is everything clear?'],
  LOOK_AGAIN: ['Tingnan ang pirma at ID bago magpatuloy.', 'Look at the signature and the ID before you continue.'],
  CHANGE_BLURRED: ['Kung malabo, baguhin muna.', 'If anything is blurred, change it first.'],
  TO_DETAILS: ['Sa mga detalye', 'To the details'],
  CHECK_DETAILS: ['Tingnan kung tama', 'Check the details'],
  PAYMENT_SUMMARY: ['Babayaran ng customer', 'Payment summary'],
  AMOUNT_TO: ['Padala', 'Remittance'],
  PAY_OUT: ['Ituloy', 'Pay out'],
  PAYOUT: [(sum: string) => `payout na ${sum}`, (sum: string) => `The payout of ${sum}`],
});
