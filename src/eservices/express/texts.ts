import { createTexts } from '@/core/texts';

export const expressTexts = createTexts({
  HEADING: ['Vantiro Express', 'Vantiro Express'],
  VIEW_PACKAGES: ['Tingnan ang mga package', 'See packages'],
  TITLE: ['Ano ang gagawin mo?', 'What would you like to do?'],
  SEND_PACKAGES: ['Magpadala ng package', 'Send a package'],
  SEND_PACKAGES_TEXT: ['Tumanggap ng padala ng customer mo.', "Take in your customers' parcels."],
  RECEIVE_PACKAGES: ['Tumanggap ng package', 'Receive packages'],
  RECEIVE_PACKAGES_TEXT: [
    'I-scan ang mga package na kukunin ng customer sa tindahan mo.',
    'Scan the parcels that customers pick up at your store.',
  ],
  NOT_OFFERED: ['Wala pang parcel service sa tindahan mo.', 'Your store has no parcel service yet.'],
  ACCEPT_REQUIRED_PERMISSIONS: [
    'Payagan ang camera para ma-scan ang mga package.',
    'Allow the camera, so that packages can be scanned.',
  ],
  BY_HOTLINE: ['Tawagan kami para rito', 'Call us for this'],
  BY_HOTLINE_TEXT: [
    (number: string) => `Wala pa sa app na ito ang mga package. Tumawag sa ${number}.`,
    (number: string) => `This app has no parcels yet. Please call ${number}.`,
  ],
  CALL: ['Tumawag', 'Call'],
});
