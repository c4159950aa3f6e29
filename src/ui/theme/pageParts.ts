import { Platform } from 'react-native';

const escapes: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '"': '&quot;' };

/** Prepares a text for a page that comes with the app. */
export const inPage = (text: string) => text.replace(/[&<"]/g, (sign) => escapes[sign] ?? sign);

/** Makes the app's font available to such a page in a browser. A phone uses its own font. */
export const pageFonts =
  Platform.OS === 'web'
    ? [400, 600, 700]
        .map((weight, index) => {
          const file = ['Regular', 'SemiBold', 'Bold'][index];
          return `@font-face { font-family: Poppins; font-weight: ${weight}; src: url(/fonts/Poppins-${file}.ttf) }`;
        })
        .join('')
    : '';
