import { removeSpecialCharacters } from '@/core/values/textHelpers';

/** The file name for a saved picture. It needs an ending such as ".png", because phones refuse photos without one. */
export const savedPictureName = (address: string | null, otherwise: string) => {
  const last = address?.split(/[?#]/)[0]?.split('/').pop() ?? '';
  const [, stem = '', ending = ''] = /^(.*?)(\.\w+)?$/.exec(last) ?? [];
  const name = removeSpecialCharacters(stem).replace(/[\s:-]+/g, '');
  return `qrph-qr-${name ? `${name}${ending || '.png'}` : `${otherwise}.png`}`;
};
