/** Icons as strokes on a grid of 24. A point is a line of no length: its round ends draw it. */
export const glyphs = {
  'arrow-left': 'M20 12H4M11 5l-7 7 7 7',
  'arrow-right': 'M4 12h16M13 5l7 7-7 7',
  bars: 'M4 6h16M4 12h16M4 18h16',
  bell: 'M6 10a6 6 0 0 1 12 0c0 5 2 6 2 7H4c0-1 2-2 2-7M10 20.5h4',
  'cart-shopping': 'M2.5 4H5l2.7 11h10.1L20 7H5.8M9 19.5h.01M17 19.5h.01',
  check: 'M5 12.5l4.5 4.5L19 7.5',
  'chevron-down': 'M6 9l6 6 6-6',
  'chevron-left': 'M15 6l-6 6 6 6',
  'chevron-right': 'M9 6l6 6-6 6',
  'chevron-up': 'M6 15l6-6 6 6',
  circle: 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0',
  'circle-check': 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M8 12.3l2.8 2.8L16 9.6',
  'circle-exclamation': 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M12 7.5v5M12 16.2h.01',
  'circle-info': 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M12 11.5v5M12 7.8h.01',
  'circle-xmark': 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M9 9l6 6M15 9l-6 6',
  close: 'M6 6l12 12M18 6L6 18',
  'magnifying-glass': 'M4 10.5a6.5 6.5 0 1 0 13 0a6.5 6.5 0 1 0-13 0M15.5 15.5L20 20',
  minus: 'M5 12h14',
  plus: 'M5 12h14M12 5v14',
  square: 'M7 4h10a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z',
  xmark: 'M6 6l12 12M18 6L6 18',
} as const;

/** Where the chosen state of a thing is drawn filled. */
export const solidGlyphs: Readonly<Record<string, string>> = {};
