import { envConfig } from '@/core/settings/envConfig';
import {
  formatMobileNumber,
  formatMobileNumber3Parts,
  get10DigitContact,
  isValidMobileNumberPrefix,
  maskMobileNumberWithZeroPrefix,
  prepend0ToContact,
  toLocalNumber,
  validateNumber,
  validatePhoneNumbers,
} from './mobileNumbers';

const inNuro = (run: () => void) => {
  const build = envConfig as { HIDE_WALLETS: boolean };
  build.HIDE_WALLETS = true;
  run();
  build.HIDE_WALLETS = false;
};

test('a mask fills with the typed digits, and adds a separator only together with the next digit', () => {
  expect(['', '917', '9171', '9171234567', '(917) 123-4567'].map((text) => formatMobileNumber(text))).toEqual([
    '',
    '917',
    '917 1',
    '917 123 4567',
    '917 123 4567',
  ]);
  expect(['917 123 4567', '0917 123 4567', '917'].map(validatePhoneNumbers)).toEqual([true, false, false]);
  expect(['9171234567', '09171234567', undefined].map(formatMobileNumber3Parts)).toEqual([
    '0917 123 4567',
    undefined,
    undefined,
  ]);
});

test.each([
  ['09171234567', '9171234567'],
  ['639171234567', '9171234567'],
  ['+639171234567', '9171234567'],
  ['917 123-4567', '9171234567'],
])('%p has the ten digits %p', (number, digits) => {
  expect([get10DigitContact(number), toLocalNumber(number)]).toEqual([digits, `0${digits}`]);
});

test.each([
  ['+63281234567', '0281234567'],
  ['0281234567', '0281234567'],
  ['0', '0'],
  [null, '0'],
])('%p, which isn’t a mobile number, has the local form %p', (number, local) => {
  expect(toLocalNumber(number)).toBe(local);
});

test('each edition accepts only its own numbers, with the right length', () => {
  const valid = (...numbers: string[]) => numbers.map(isValidMobileNumberPrefix);
  expect(valid('09171234567', '091712345678', '+639171234567', '0917 123 4567')).toEqual([true, false, false, false]);
  expect(maskMobileNumberWithZeroPrefix('0817')).toBe('090XXXXXXXX');
  inNuro(() => {
    expect(valid('9876543210', '+91 9876543210', '09876543210', '98765432101', '5876543210')).toEqual([
      true,
      true,
      true,
      false,
      false,
    ]);
  });
});

test('a contact number gets its separators while it grows, and can be deleted', () => {
  const type = (text: string, keys: string) =>
    [...keys].reduce((shown, key) => validateNumber(shown + key, shown), text);
  expect(type('', '9171234567')).toBe('(917) 123 4567');
  expect(validateNumber('(917) ', '(917) 1')).toBe('(917)');
  expect(validateNumber('917a', '917')).toBe('917');
});

test('an absent contact gives no number', () => {
  expect([prepend0ToContact(undefined), prepend0ToContact('917 123')]).toEqual(['', '0917123']);
});
