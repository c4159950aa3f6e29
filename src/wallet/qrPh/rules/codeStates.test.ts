import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { getStandeeStatusText, getStandeeStep, renderStatusScreenTexts } from './codeStates';
import { savedPictureName } from './savedPicture';

test.each([
  ['NEW', texts.STANDEE_TEXT_NEW_processing, 'status', undefined],
  ['ON_THE_WAY', texts.STANDEE_TEXT_ON_THE_WAY, undefined, true],
  ['DELIVERED', texts.STANDEE_TEXT_DELIVERED, 'activate', true],
  ['ACTIVATED', texts.STANDEE_TEXT_FAILED_VALIDATION_FAILED_DEFAULT, undefined, true],
  ['VALIDATION_FAILED', texts.STANDEE_TEXT_FAILED_VALIDATION_FAILED_DEFAULT, 'status', undefined],
  ['', texts.STANDEE_TEXT_FAILED_VALIDATION_FAILED_DEFAULT, undefined, true],
])('a standee that is "%s"', (status, words, step, isAsked) => {
  expect([getStandeeStatusText(status), getStandeeStep(status), renderStatusScreenTexts(status).isAsked]).toEqual([
    words,
    step,
    isAsked,
  ]);
});

test.each([
  ['https://a.ph/qr/standee-70 011.png?v=2', 'qrph-qr-standee70011.png'],
  ['https://a.ph/qr/standee', 'qrph-qr-standee.png'],
  ['https://a.ph/qr/', 'qrph-qr-mine.png'],
  [null, 'qrph-qr-mine.png'],
])('the picture at %s is saved as %s', (address, name) => {
  expect(savedPictureName(address, 'mine')).toBe(name);
});
