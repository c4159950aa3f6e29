import { Platform } from 'react-native';

const escapes: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '"': '&quot;' };

/** Escapes a text for use in the HTML of a page that comes with the app. */
export const inPage = (text: string) => text.replace(/[&<"]/g, (sign) => escapes[sign] ?? sign);

/**
 * The style rules that load the app's font into a page that comes with the app. Only the browser needs them. On a
 * phone, these pages use the phone's font.
 */
export const pageFonts =
  Platform.OS === 'web'
    ? [400, 600, 700]
        .map((weight, index) => {
          const file = ['Regular', 'SemiBold', 'Bold'][index];
          return `@font-face { font-family: Poppins; font-weight: ${weight}; src: url(/fonts/Poppins-${file}.ttf) }`;
        })
        .join('')
    : '';
