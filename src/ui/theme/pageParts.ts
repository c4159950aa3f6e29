import { Platform } from 'react-native';

const escapes: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '"': '&quot;' };

/** A text as it stands in a page that comes with the app. */
export const inPage = (text: string) => text.replace(/[&<"]/g, (sign) => escapes[sign] ?? sign);

/** In a browser such a page finds the app's letters; a phone has its own. */
export const pageFonts =
  Platform.OS === 'web'
    ? [400, 600, 700]
        .map((weight, index) => {
          const file = ['Regular', 'SemiBold', 'Bold'][index];
          return `@font-face { font-family: Poppins; font-weight: ${weight}; src: url(/fonts/Poppins-${file}.ttf) }`;
        })
        .join('')
    : '';
