import { removeSpecialCharacters } from '@/core/values/textHelpers';

/** The name of the file in which a picture is saved. It ends as its address does: photos without an ending are refused. */
export const savedPictureName = (address: string | null, otherwise: string) => {
  const last = address?.split(/[?#]/)[0]?.split('/').pop() ?? '';
  const [, stem = '', ending = ''] = /^(.*?)(\.\w+)?$/.exec(last) ?? [];
  const name = removeSpecialCharacters(stem).replace(/[\s:-]+/g, '');
  return `qrph-qr-${name ? `${name}${ending || '.png'}` : `${otherwise}.png`}`;
};
