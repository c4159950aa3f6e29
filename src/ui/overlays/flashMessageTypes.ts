import { iconNames } from '@/contract/names/iconNames';

/** The kinds of banners at the bottom of a screen. The colours are names in the palette. */
export const FLASH_MESSAGE_TYPES = {
  SUCCESS: {
    name: 'SUCCESS',
    icon: iconNames.CIRCLE_CHECK,
    textColor: 'colorBGTextHigh',
    bgColor: 'accentBase',
  },
  ERROR: {
    name: 'ERROR',
    icon: iconNames.CIRCLE_EXCLAMATION,
    textColor: 'colorBGTextHigh',
    bgColor: 'negativeBase',
  },
} as const;
