import { iconNames } from '@/contract/names/iconNames';

/** Kinds of banners at the foot of a screen. Colours are roles of the palette. */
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
