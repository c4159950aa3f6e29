import { createTexts } from '@/core/texts';

/** Texts for owners who send a photo of their store. */
export const photoTexts = createTexts({
  STORE_TITLE: ['Litrato ng tindahan', 'Photo of your store'],
  STORE_DESCRIPTION: [
    'Kunan ang harap ng tindahan, para madali kang mahanap ng delivery.',
    'Show the front of your store, so that deliveries find you.',
  ],
  ONLINE_TITLE: ['Litrato ng mga paninda', 'Photo of what you sell'],
  ONLINE_DESCRIPTION: ['Kunan ang mga paninda mo sa bahay.', 'Show the goods you keep at home.'],
  CHECK_TITLE: ['Malinaw ba ang litrato?', 'Is the photo clear?'],
  CHECK_DESCRIPTION: ['Kung hindi, kumuha ulit.', 'If not, take it again.'],
  INSTRUCTION_TAKE_PHOTO: ['Pindutin para buksan ang camera', 'Tap to open the camera'],
  CHANGE_PICTURE_TEXT: ['Palitan ang litrato', 'Change the photo'],
  INSTRUCTION_CHANGE_PICTURE: ['Pindutin para kumuha ulit', 'Tap to take another one'],

  // Before the camera opens
  PICTURAN_ANG_HARAP: ['Kunan ang harap ng tindahan mo', 'Take a photo of the front of your store'],
  SIGURADUHING: ['Siguraduhing:', 'Make sure that:'],
  MALINAW_ANG_PICTURE: ['malinaw at maliwanag ang litrato', 'the photo is clear and bright'],
  NABABASA_ANG_STORE: ['nababasa ang pangalan ng tindahan', 'the name of the store can be read'],
  OPEN_CAMERA: ['Buksan ang camera', 'Open the camera'],
  ACCESS_YOUR_CAMERA: ['Payagan ang camera', 'Allow the camera'],
  PERMISSION_BUSINESS_PHOTO_MSG: [
    'Buksan ang settings ng phone mo at payagan ang camera, para makunan ang tindahan.',
    'Open your phone’s settings and allow the camera, so that you can show your store.',
  ],
  ALLOW_CAMERA_ACCESS: ['Buksan ang settings', 'Open settings'],

  SUBMITTED_BUSINESS_PHOTO: ['Naipadala na ang litrato', 'Your photo is sent'],
  SENDING_PHOTO: ['Ipinapadala ang litrato…', 'Sending your photo…'],
  SOMETHING_WENT_WRONG: ['Hindi naipadala ang litrato. Subukan ulit.', 'We couldn’t send your photo. Try again.'],
});
