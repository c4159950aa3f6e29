const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;
const box = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;
/** A dot. It is a line without length, so only its round ends are visible. */
const dot = (x: number, y: number) => `M${x} ${y}h.01`;

const disc = circle(12, 12, 9);
const cart = `M2.5 4.5h2.2l2.5 11h10.3L20 7.5H5.4${circle(9, 19, 1.3)}${circle(16, 19, 1.3)}`;
const bubble =
  'M12 4.5c4.7 0 8.5 3.2 8.5 7.3S16.7 19 12 19c-1.3 0-2.5-.2-3.6-.7L4 19.5l1.2-3.6c-1-1.2-1.7-2.6-1.7-4.1 0-4.1 3.8-7.3 8.5-7.3z';
const questionMark = 'M9.8 9.4a2.3 2.3 0 1 1 3.4 2.2c-.8.4-1.2.9-1.2 1.6';
const houseBody = 'M4 10.6L12 4l8 6.6V18a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2z';
const card = box(3, 5.5, 18, 13, 2);
const phone = `${box(6.5, 3, 11, 18, 2.5)}M10.8 17.7h2.4`;
const person = `${circle(12, 8, 3.8)}M4.5 20c.7-3.6 3.7-5.5 7.5-5.5s6.8 1.9 7.5 5.5`;
const stall =
  'M5.2 4h13.6L21 9c0 1.6-1.3 2.8-2.9 2.8S15.2 10.7 15 9.6c-.2 1.2-1.4 2.2-3 2.2s-2.8-1-3-2.2c-.2 1.1-1.5 2.2-3.1 2.2S3 10.6 3 9z' +
  'M5 12v6.5A1.5 1.5 0 0 0 6.5 20h11a1.5 1.5 0 0 0 1.5-1.5V12M9.7 20v-4.8h4.6V20';
const wheels = `${circle(7, 17.2, 2.1)}${circle(17, 17.2, 2.1)}M9.3 17h5.4M13.5 9h4l3.5 4v4h-1.7`;
const star = 'M12 3.5l2.6 5.4 5.9.8-4.3 4.1 1 5.9-5.2-2.8-5.2 2.8 1-5.9-4.3-4.1 5.9-.8z';
const checkedBox = box(4, 4, 16, 16, 4);

/** Icons on a grid of 24 by 24. All are drawn as lines of the same width. */
export const glyphs = {
  'arrow-down': 'M12 4v16M5 13l7 7 7-7',
  'arrow-left': 'M20 12H4M11 5l-7 7 7 7',
  'arrow-right': 'M4 12h16M13 5l7 7-7 7',
  'arrow-right-arrow-left': 'M4 8h16M16.5 4.5L20 8l-3.5 3.5M20 16H4M7.5 12.5L4 16l3.5 3.5',
  'arrow-trend-up': 'M3 17l6-6 4 4 8-8M15.5 7H21v5.5',
  'arrow-up': 'M12 20V4M5 11l7-7 7 7',
  'arrow-up-from-line': 'M12 16V4M7 9l5-5 5 5M5 20h14',
  'arrows-rotate': 'M4 11.5a8 8 0 0 1 13.7-5.1L20 8.7M20 4v4.7h-4.7M20 12.5a8 8 0 0 1-13.7 5.1L4 15.3M4 20v-4.7h4.7',
  backspace: 'M9 5.5h10a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H9L3 12zM12 9.5l5 5M17 9.5l-5 5',
  bagel: `${disc}${circle(12, 12, 3)}${dot(7, 9.5)}${dot(12, 6)}${dot(17, 9.5)}${dot(8.6, 16.6)}${dot(15.4, 16.6)}`,
  bars: 'M4 6h16M4 12h16M4 18h16',
  bell: 'M5 17h14c-1.3-1.2-1.8-2.9-1.8-5.8C17.2 7.6 15.2 5 12 5s-5.2 2.6-5.2 6.2c0 2.9-.5 4.6-1.8 5.8zM10 20c.5.6 1.2 1 2 1s1.5-.4 2-1',
  bolt: 'M13.5 3L5 13.5h6L10.5 21 19 10.5h-6z',
  book: 'M5 18.2V5.5a2 2 0 0 1 2-2h12v17H7.2A2.2 2.2 0 0 1 5 18.2 2.2 2.2 0 0 1 7.2 16H19M9.5 7.7h5',
  'book-open':
    'M12 6.5C10 5 7 4.5 3.5 5v13.5c3.5-.5 6.5 0 8.5 1.5 2-1.5 5-2 8.5-1.5V5c-3.5-.5-6.5 0-8.5 1.5zM12 6.5V20',
  box: 'M12 3l8 4.5v9L12 21l-8-4.5v-9zM4.3 7.7L12 12l7.7-4.3M12 12v8.7',
  'box-check': 'M4 8.5l2-4h12l2 4v10a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5zM4 8.5h16M8.8 14l2.3 2.3 4.1-4.1',
  'boxes-stacked': `${box(7.75, 3.5, 8.5, 8.5, 1.5)}${box(3, 12, 9, 8.5, 1.5)}${box(12, 12, 9, 8.5, 1.5)}`,
  'building-columns': 'M4 9.5L12 4l8 5.5zM7 12.7V17M12 12.7V17M17 12.7V17M4.5 20h15',
  buildings: `M4.5 20V6.5L12 4v16M12 9.5h7.5V20M3 20h18${dot(8.2, 9.5)}${dot(8.2, 13)}${dot(8.2, 16.5)}${dot(15.8, 13)}${dot(15.8, 16.5)}`,
  calendar: `${box(4, 5.5, 16, 14.5, 2)}M4 10h16M8 3.5v4M16 3.5v4`,
  camera: `M3.5 9.5a2 2 0 0 1 2-2h2L9 5h6l1.5 2.5h2a2 2 0 0 1 2 2V17a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2z${circle(12, 12.8, 3.2)}`,
  'cart-circle-check': `${cart}M10 11.4l1.9 1.9 3.3-3.3`,
  'cart-plus': `${cart}M12.6 9.6v3.8M10.7 11.5h3.8`,
  'cart-shopping': cart,
  'chart-line': 'M4 4v14a2 2 0 0 0 2 2h14M7.5 15l3.5-4.2 3.2 2.5L19 8',
  check: 'M5 12.5l4.5 4.5L19 7.5',
  'chevron-down': 'M6 9l6 6 6-6',
  'chevron-left': 'M15 6l-6 6 6 6',
  'chevron-right': 'M9 6l6 6-6 6',
  'chevron-up': 'M6 15l6-6 6 6',
  circle: disc,
  'circle-arrow-down': `${disc}M12 8v8M8.7 12.7L12 16l3.3-3.3`,
  'circle-arrow-right': `${disc}M8 12h8M12.7 8.7L16 12l-3.3 3.3`,
  'circle-arrow-up': `${disc}M12 16V8M8.7 11.3L12 8l3.3 3.3`,
  'circle-check': `${disc}M8 12.3l2.8 2.8L16 9.6`,
  'circle-dot': `${disc}${circle(12, 12, 3.5)}`,
  'circle-ellipsis': `${disc}${dot(8, 12)}${dot(12, 12)}${dot(16, 12)}`,
  'circle-exclamation': `${disc}M12 7.5v5${dot(12, 16.2)}`,
  'circle-info': `${disc}M12 11.5v5${dot(12, 7.8)}`,
  'circle-minus': `${disc}M8 12h8`,
  'circle-plus': `${disc}M8 12h8M12 8v8`,
  'circle-question': `${disc}${questionMark}${dot(12, 16.3)}`,
  'circle-xmark': `${disc}M9.2 9.2l5.6 5.6M14.8 9.2l-5.6 5.6`,
  'clipboard-list':
    'M8 5H6a1 1 0 0 0-1 1v14a1 1 0 0 0 1 1h12a1 1 0 0 0 1-1V6a1 1 0 0 0-1-1h-2M9 3h6v4H9zM9 12h6M9 16h6',
  clock: `${disc}M12 7v5.2l3.3 1.9`,
  'clock-rotate-left': 'M4.2 10.5a8 8 0 1 1 .3 4.3M4 5v5.3h5.3M12 8v4.3l2.8 1.7',
  coins: `${circle(9, 9, 5.5)}M16.4 9.4a5.5 5.5 0 1 1-7 7`,
  comment: bubble,
  comments:
    'M9.5 4C13.1 4 16 6.2 16 9s-2.9 5-6.5 5c-.8 0-1.6-.1-2.3-.3L3.5 15l1-2.5C3.6 11.6 3 10.3 3 9c0-2.8 2.9-5 6.5-5zM18.8 10.6c1.4.9 2.2 2.2 2.2 3.7 0 1.2-.5 2.2-1.4 3.1l.9 2.6-3.3-1.2c-.7.2-1.5.3-2.2.3-2 0-3.8-.7-5-1.8',
  copy: `${box(8.5, 8.5, 12, 12, 2)}M15.5 8.5v-3a2 2 0 0 0-2-2h-8a2 2 0 0 0-2 2v8a2 2 0 0 0 2 2h3`,
  'credit-card': `${card}M3 10h18M6.5 14.6h3.5`,
  crown: 'M4 8l4 4.2L12 6l4 6.2L20 8l-1.5 10.5h-13z',
  desktop: `${box(3, 4.5, 18, 11.5, 2)}M12 16v4M8.5 20h7`,
  download: 'M12 3.5V14M7.8 9.8L12 14l4.2-4.2M4 14v4a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-4',
  droplet: 'M12 3.2c3.9 4.4 6.2 7.6 6.2 10.9a6.2 6.2 0 0 1-12.4 0c0-3.3 2.3-6.5 6.2-10.9zM9 14.2a3 3 0 0 0 3 3',
  ellipsis: `${dot(5.5, 12)}${dot(12, 12)}${dot(18.5, 12)}`,
  envelope: `${card}M3.6 7.2L12 13l8.4-5.8`,
  exclamation: `M12 4.5v10${dot(12, 19)}`,
  eye: `M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12z${circle(12, 12, 2.8)}`,
  'eye-slash':
    'M9.9 5.7A9.7 9.7 0 0 1 12 5.5c6 0 9.5 6.5 9.5 6.5a17 17 0 0 1-2.7 3.5M6.2 7.3A16.6 16.6 0 0 0 2.5 12S6 18.5 12 18.5c1.7 0 3.2-.5 4.5-1.2M10 10a2.8 2.8 0 0 0 4 4M4 4l16 16',
  'facebook-messenger': `${bubble}M7.6 13.6l3.1-3.2 2.7 2.3 3-3.1`,
  'file-invoice': 'M5.5 3.5h13v17l-2.15-1.6-2.2 1.6L12 18.9l-2.15 1.6-2.2-1.6-2.15 1.6zM9.3 8h5.4M9.3 11.7h5.4',
  'file-lines':
    'M7 3.5h6.5L19 9v9.5a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2v-13a2 2 0 0 1 2-2zM13.5 3.5V9H19M8.7 13h6.6M8.7 16.5h4',
  fish: `M3 12c2-3.7 4.8-5.5 8-5.5 2.7 0 4.9 1.6 6.5 4L21 7.8v8.4l-3.5-2.7c-1.6 2.4-3.8 4-6.5 4-3.2 0-6-1.8-8-5.5z${dot(8, 11)}`,
  'gamepad-modern': `M8 6.5h8c2.4 0 3.8 1.5 4.4 4l1 4.4c.4 1.7-.6 3.1-2.1 3.1-1 0-1.7-.5-2.3-1.4l-.9-1.3H7.9L7 16.6c-.6.9-1.3 1.4-2.3 1.4-1.5 0-2.5-1.4-2.1-3.1l1-4.4c.6-2.5 2-4 4.4-4zM8.4 9.4v3M6.9 10.9h3${dot(14.8, 9.8)}${dot(17, 12)}`,
  gear: `${circle(12, 12, 3)}M10.3 5.6L10.4 3.1L13.6 3.1L13.7 5.6L15.3 6.3L17.2 4.6L19.4 6.8L17.7 8.7L18.4 10.3L20.9 10.4L20.9 13.6L18.4 13.7L17.7 15.3L19.4 17.2L17.2 19.4L15.3 17.7L13.7 18.4L13.6 20.9L10.4 20.9L10.3 18.4L8.7 17.7L6.8 19.4L4.6 17.2L6.3 15.3L5.6 13.7L3.1 13.6L3.1 10.4L5.6 10.3L6.3 8.7L4.6 6.8L6.8 4.6L8.7 6.3z`,
  gift: 'M3.5 8h17v4h-17zM5 12v8.5h14V12M12 8v12.5M12 8c-1.5 0-4.5 0-4.5-2.3 0-1.2.9-2.2 2.1-2.2C11.5 3.5 12 6 12 8c0-2 .5-4.5 2.4-4.5 1.2 0 2.1 1 2.1 2.2C16.5 8 13.5 8 12 8z',
  globe: `${disc}M3 12h18M12 3c3 2.6 4.3 5.6 4.3 9S15 18.4 12 21c-3-2.6-4.3-5.6-4.3-9S9 5.6 12 3z`,
  grid: [3.5, 13.5].flatMap((x) => [3.5, 13.5].map((y) => box(x, y, 7, 7, 2))).join(''),
  hammer: 'M4 20l9.3-9.3M9 6.6L11.8 3.8 20.2 12.2 17.4 15z',
  heart: 'M12 20S3.5 15 3.5 9.2A4.6 4.6 0 0 1 12 6.7a4.6 4.6 0 0 1 8.5 2.5C20.5 15 12 20 12 20z',
  hourglass:
    'M6 3.5h12M6 20.5h12M7.5 3.5c0 4.5 1.8 6.3 4.5 8.5 2.7-2.2 4.5-4 4.5-8.5M7.5 20.5c0-4.5 1.8-6.3 4.5-8.5 2.7 2.2 4.5 4 4.5 8.5',
  house: `${houseBody}M9.5 20v-5.2h5V20`,
  'house-medical': `${houseBody}M12 10.5v5.4M9.3 13.2h5.4`,
  'id-card': `${card}${circle(8.5, 10.7, 1.7)}M5.8 15.6c.4-1.4 1.4-2 2.7-2s2.3.6 2.7 2M14.2 10h3.6M14.2 14h3.6`,
  image: `${box(3.5, 4.5, 17, 15, 2)}${circle(8.5, 9.3, 1.3)}M4 16.5l4.5-4 3.5 3 3.5-3.5 4.7 4.5`,
  link: 'M10 14a4 4 0 0 0 6 .4l2.6-2.6a4 4 0 0 0-5.7-5.7l-1.4 1.4M14 10a4 4 0 0 0-6-.4l-2.6 2.6a4 4 0 0 0 5.7 5.7l1.4-1.4',
  'list-check': 'M3.5 7l1.6 1.6L8 5.5M3.5 17l1.6 1.6L8 15.5M11.5 7H20M11.5 17H20',
  'location-crosshairs': `${circle(12, 12, 6)}${dot(12, 12)}M12 3v3M12 18v3M3 12h3M18 12h3`,
  'location-dot': `M12 21s-6.5-5.8-6.5-11a6.5 6.5 0 0 1 13 0C18.5 15.2 12 21 12 21z${circle(12, 10, 2.3)}`,
  lock: `${box(5, 10.5, 14, 10, 2)}M8 10.5V8a4 4 0 0 1 8 0v2.5M12 14.3v2.4`,
  'lock-open': `${box(5, 10.5, 14, 10, 2)}M8 10.5V7.5a4 4 0 0 1 7.7-1.5M12 14.3v2.4`,
  'magnifying-glass': `${circle(10.5, 10.5, 6.5)}M15.3 15.3L20 20`,
  medal: `${circle(12, 15.2, 5.3)}M9.7 10.4L6.5 3.5h11l-3.2 6.9M12 13.6v3.2`,
  'message-dots': `${bubble}${dot(8.3, 12)}${dot(12, 12)}${dot(15.7, 12)}`,
  'message-question': `${bubble}${questionMark}${dot(12, 15.9)}`,
  minus: 'M5 12h14',
  mobile: phone,
  'money-bill': `${box(3, 6, 18, 12, 2)}${circle(12, 12, 2.5)}${dot(6.5, 9.3)}${dot(17.5, 14.7)}`,
  'money-bill-wave': `M3 7c3-1.5 6-1.5 9 0s6 1.5 9 0v10c-3 1.5-6 1.5-9 0s-6-1.5-9 0z${circle(12, 12, 2.3)}`,
  'paper-plane': 'M20.5 3.5l-17 6.7 6.5 3.8 3.7 6.5zM20.5 3.5L10 14',
  pen: 'M5 19l1-4L16.2 4.8a1.9 1.9 0 0 1 2.7 0l.3.3a1.9 1.9 0 0 1 0 2.7L9 18z',
  percent: `M18 6L6 18${circle(7.3, 7.3, 2.3)}${circle(16.7, 16.7, 2.3)}`,
  'peso-sign': 'M8 20V4h5a4.7 4.7 0 0 1 0 9.4H8M5 7.2h14M5 10.4h14',
  phone:
    'M6.5 3.8l2.3-.3 1.8 4.2-2 1.8a12 12 0 0 0 5.9 5.9l1.8-2 4.2 1.8-.3 2.3a2.3 2.3 0 0 1-2.3 2A15.4 15.4 0 0 1 4.5 6.1a2.3 2.3 0 0 1 2-2.3z',
  plus: 'M5 12h14M12 5v14',
  'qr-code': `${box(3.5, 3.5, 6.5, 6.5, 1.5)}${box(14, 3.5, 6.5, 6.5, 1.5)}${box(3.5, 14, 6.5, 6.5, 1.5)}M14 14h3v3M20.5 17.2v3.3h-3.3${dot(20.5, 14)}${dot(14, 17.2)}${dot(14, 20.5)}`,
  question: `M8.3 8.5a3.7 3.7 0 1 1 5.6 3.2c-1.3.8-1.9 1.6-1.9 2.9${dot(12, 19)}`,
  'quote-left': 'M10 6.5c-3.2 1.2-5 3.5-5 7V17h4.5v-4.5H5.2M19.5 6.5c-3.2 1.2-5 3.5-5 7V17H19v-4.5h-4.3',
  'right-from-bracket': 'M13 4.5H6.5a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2H13M10 12h10.5M17 8.5l3.5 3.5-3.5 3.5',
  'rotate-reverse': 'M4.5 12.5a7.5 7.5 0 1 0 2.3-5.9L4.5 8.8M4.5 4.2v4.6h4.6',
  'rotate-right': 'M19.5 12.5a7.5 7.5 0 1 1-2.3-5.9l2.3 2.2M19.5 4.2v4.6h-4.6',
  'rupee-sign': 'M7 4.5h10.5M7 8.5h10.5M7 4.5h3.5a4 4 0 0 1 0 8H7l7.5 7.5',
  'scale-balanced': 'M12 4v16M8 20h8M5.5 7h13M5.5 7L3 13a2.7 2.7 0 0 0 5 0zM18.5 7L16 13a2.7 2.7 0 0 0 5 0z',
  scan: 'M4 8V6a2 2 0 0 1 2-2h2M16 4h2a2 2 0 0 1 2 2v2M20 16v2a2 2 0 0 1-2 2h-2M8 20H6a2 2 0 0 1-2-2v-2M4 12h16',
  share: `${circle(6.5, 12, 2.5)}${circle(17, 6, 2.5)}${circle(17, 18, 2.5)}M8.7 10.8l6.1-3.5M8.7 13.2l6.1 3.5`,
  'shield-check': 'M12 3l7.5 2.8v5.7c0 4.4-3 7.8-7.5 9.5-4.5-1.7-7.5-5.1-7.5-9.5V5.8zM8.8 12l2.3 2.3 4.2-4.5',
  shop: stall,
  'shopping-bag':
    'M6.5 8h11a1 1 0 0 1 1 .9l1 10.1a1.4 1.4 0 0 1-1.4 1.5H5.9A1.4 1.4 0 0 1 4.5 19l1-10.1a1 1 0 0 1 1-.9zM8.8 11V7.2a3.2 3.2 0 0 1 6.4 0V11',
  'shopping-basket':
    'M3.5 10h17l-1.8 8.5a2 2 0 0 1-2 1.5H7.3a2 2 0 0 1-2-1.5zM7.5 10l2.5-5.5M16.5 10L14 4.5M9.5 13.5v3M14.5 13.5v3',
  sliders: `M4 7h8.5M17.5 7H20M4 17h2.5M11.5 17H20${circle(15, 7, 2.3)}${circle(9, 17, 2.3)}`,
  square: checkedBox,
  'square-check': `${checkedBox}M8 12.3l2.8 2.8L16 9.6`,
  star,
  stopwatch: `${circle(12, 13.5, 7.3)}M12 10v3.7l2.3 1.5M10 3h4M12 3v3.2M18.3 6.2l1.4 1.4`,
  tag: `M4 5.5v5.2a2 2 0 0 0 .6 1.4l7.5 7.4a2 2 0 0 0 2.8 0l4.6-4.6a2 2 0 0 0 0-2.8L12 4.6A2 2 0 0 0 10.7 4H5.5A1.5 1.5 0 0 0 4 5.5z${dot(8, 8)}`,
  tags: `M3 6.5v4.2a2 2 0 0 0 .6 1.4l6.3 6.3a1.8 1.8 0 0 0 2.6 0l4-4a1.8 1.8 0 0 0 0-2.6L10.2 5.6A2 2 0 0 0 8.8 5H4.5A1.5 1.5 0 0 0 3 6.5zM14 5l6.3 6.3a2.3 2.3 0 0 1 0 3.2L16 18.8${dot(6.8, 8.8)}`,
  'thumbs-up': 'M7 10.5l3.8-7c1.6 0 2.7 1.2 2.7 2.7V9h5a2 2 0 0 1 2 2.3l-1.1 7a2 2 0 0 1-2 1.7H7zM7 10.5H3.5V20H7',
  ticket: 'M3.5 6h17v3.7a2.4 2.4 0 0 0 0 4.6V18h-17v-3.7a2.4 2.4 0 0 0 0-4.6zM14.5 6v1.8M14.5 11.1v1.8M14.5 16.2V18',
  'trash-can':
    'M4.5 7h15M9 7V4.5h6V7M6.5 7l.8 12a1.5 1.5 0 0 0 1.5 1.5h6.4a1.5 1.5 0 0 0 1.5-1.5l.8-12M10.2 11v5.5M13.8 11v5.5',
  'triangle-exclamation': `M10.7 4.8a1.5 1.5 0 0 1 2.6 0l7.4 12.9a1.5 1.5 0 0 1-1.3 2.3H4.6a1.5 1.5 0 0 1-1.3-2.3zM12 9.8v4${dot(12, 16.8)}`,
  trophy: 'M7.5 4h9v5.5a4.5 4.5 0 0 1-9 0zM7.5 5.5H4c0 3 1.3 5 3.7 5.3M16.5 5.5H20c0 3-1.3 5-3.7 5.3M12 14v6M8.5 20h7',
  truck: `M4.7 17H3V5.5h10.5V17${wheels}`,
  'truck-fast': `M6.5 5.5h7V17M2 8.8h5.5M3.5 12.3h4${wheels}`,
  user: person,
  'user-headset': `${circle(12, 9, 3.2)}M5 20.5c.7-3 3.5-4.7 7-4.7s6.3 1.7 7 4.7M6.3 10V8.7a5.7 5.7 0 0 1 11.4 0V10M17.7 10c0 1.7-1 2.7-2.7 2.9`,
  'user-plus': `${circle(10, 8, 3.8)}M2.5 20c.7-3.6 3.7-5.5 7.5-5.5s6.8 1.9 7.5 5.5M19 8v6M16 11h6`,
  users: `${circle(9, 8.5, 3.4)}M2.5 19.5c.6-3.2 3.2-5 6.5-5s5.9 1.8 6.5 5M15.5 5.3a3.4 3.4 0 0 1 0 6.4M18.2 15c1.7.8 2.9 2.4 3.3 4.5`,
  utensils: 'M7 3.5v17M4.2 3.5V8a2.8 2.8 0 0 0 5.6 0V3.5M16 20.5v-17c2.2 1 3.5 4 3.5 7.5 0 1.8-1.2 2.8-3.5 2.8',
  wallet: `M4.5 8h13a2 2 0 0 1 2 2v8.5a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2V8.2c0-1 .7-1.8 1.7-2L16 3.9a1 1 0 0 1 1.2 1V8${dot(16, 14.2)}`,
  warehouse: 'M3.5 20.5v-12L12 4l8.5 4.5v12M7 20.5v-8h10v8M7 16.5h10',
  'washing-machine': `${box(4.5, 3.5, 15, 17, 2)}${circle(12, 13.5, 4)}${dot(8, 7)}${dot(11.2, 7)}`,
  wheat:
    'M12 21V8M12 8c-1.5-1.2-1.5-3.2 0-4.7 1.5 1.5 1.5 3.5 0 4.7zM12 13c-2.6 0-4.2-1.3-4.4-3.8 2.8 0 4.4 1.3 4.4 3.8zM12 13c2.6 0 4.2-1.3 4.4-3.8-2.8 0-4.4 1.3-4.4 3.8zM12 18c-2.6 0-4.2-1.3-4.4-3.8 2.8 0 4.4 1.3 4.4 3.8zM12 18c2.6 0 4.2-1.3 4.4-3.8-2.8 0-4.4 1.3-4.4 3.8z',
  wifi: `M2.8 9.2a13.5 13.5 0 0 1 18.4 0M6 12.7a8.7 8.7 0 0 1 12 0M9 16.1a4.3 4.3 0 0 1 6 0${dot(12, 19)}`,
  xmark: 'M6 6l12 12M18 6L6 18',
} as const satisfies Record<string, string>;

type Glyph = keyof typeof glyphs;

/** Other names for the same icons. The server and tables in the code use them. */
export const aliases: Readonly<Record<string, Glyph>> = {
  'bag-shopping': 'shopping-bag',
  'basket-shopping': 'shopping-basket',
  'check-circle': 'circle-check',
  'check-square': 'square-check',
  close: 'xmark',
  'delete-left': 'backspace',
  edit: 'pen',
  home: 'house',
  messages: 'comments',
  'messages-question': 'message-question',
  'mobile-screen': 'mobile',
  pencil: 'pen',
  'phone-alt': 'phone',
  'question-circle-o': 'circle-question',
  receipt: 'file-invoice',
  redo: 'rotate-right',
  rotate: 'arrows-rotate',
  search: 'magnifying-glass',
  'shopping-cart': 'cart-shopping',
  store: 'shop',
  'warehouse-full': 'warehouse',
};

/** Filled icons, which show that something is chosen. `mark` is drawn over the shape in a second colour. */
export const solidGlyphs: Readonly<Record<string, { shape: string; mark?: string }>> = {
  circle: { shape: disc },
  'circle-check': { shape: disc, mark: 'M8 12.3l2.8 2.8L16 9.6' },
  house: { shape: 'M4 10.6L12 4l8 6.6V18.5a1.5 1.5 0 0 1-1.5 1.5H15v-5.2H9V20H5.5A1.5 1.5 0 0 1 4 18.5z' },
  'square-check': { shape: checkedBox, mark: 'M7.8 12.3l2.9 2.9L16.2 9.5' },
  star: { shape: star },
};
